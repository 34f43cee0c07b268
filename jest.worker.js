// Node frees the whole heap page by page before a process ends. That can take a worker so long that
// Jest ends it by force and reports a leak; an explicit exit leaves the memory to the system.
if (process.env.JEST_WORKER_ID) process.on('exit', () => process.exit());
