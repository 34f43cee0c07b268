import type { Database } from '../storage/database';

/** What a column is called that holds a user's id without being a foreign key. */
const USER_COLUMN = /(^|_)(user|owner|author|creator)_id$/;

interface Column {
  table: string;
  column: string;
  /** The table that it references, if it is a foreign key. */
  parent: string | null;
  onDelete: string | null;
}

/**
 * Deletes a user from every table there is. It reads the schema, so no area has to sign up for it:
 * rows go by the name of their column, and what references them follows by its foreign key.
 */
export function deleteUserRows(database: Database, userId: number): void {
  for (const { table, column } of columnsOf(database).filter(holdsUserId)) {
    database.prepare(`DELETE FROM "${table}" WHERE "${column}" = ?`).run(userId);
  }
}

/** The tables in which `deleteUserRows` can delete nothing, or whose rows would hold it up. */
export function tablesOutOfReach(database: Database): string[] {
  const columns = columnsOf(database);
  const reached = new Set(columns.filter(holdsUserId).map(({ table }) => table));
  // A set also visits what is added on the way.
  for (const name of reached) {
    for (const { table, parent, onDelete } of columns) {
      if (parent === name && onDelete === 'CASCADE') reached.add(table);
    }
  }
  const blocks = ({ parent, onDelete }: Column) =>
    parent !== null && reached.has(parent) && onDelete !== 'CASCADE' && onDelete !== 'SET NULL';
  const missed = columns.filter((column) => !reached.has(column.table) || blocks(column));
  return [...new Set(missed.map(({ table }) => table))];
}

function holdsUserId({ column, parent }: Column): boolean {
  return parent === null && USER_COLUMN.test(column);
}

function columnsOf(database: Database): Column[] {
  return database
    .prepare<[], Column>(`
      SELECT t.name AS "table", c.name AS "column", k."table" AS parent, k.on_delete AS onDelete
      FROM sqlite_schema t
      JOIN pragma_table_info(t.name) c
      LEFT JOIN pragma_foreign_key_list(t.name) k ON k."from" = c.name
      WHERE t.type = 'table' AND t.name NOT GLOB 'sqlite_*'
      ORDER BY t.name`)
    .all();
}
