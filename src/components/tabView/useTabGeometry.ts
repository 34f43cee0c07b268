/*
 * Stores tab boxes by key and turns them into a list in route order, with null for a tab not yet
 * measured. A measurement or a change of routes publishes the list only if it differs, and then
 * raises the revision so that React redraws too.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import type { TabGeometry } from './indicatorGeometry';
import type { TabRoute } from './types';

type GeometryList = readonly (TabGeometry | null)[];

/** Keeps the measured box of every tab, and publishes them in the order of the routes. */
export function useTabGeometry(routes: readonly TabRoute[]) {
  const geometry = useSharedValue<GeometryList>([]);
  const [geometryRevision, setRevision] = useState(0);
  const boxes = useRef(new Map<string, TabGeometry>());
  // Starts as nulls, so publishing the first routes before any measurement changes nothing and
  // causes no redraw.
  const published = useRef<GeometryList>(routes.map(() => null));
  const latestRoutes = useRef(routes);

  const publish = useCallback(() => {
    const list = latestRoutes.current.map(({ key }) => boxes.current.get(key) ?? null);
    if (areSameLists(list, published.current)) return;
    published.current = list;
    geometry.set(list);
    setRevision((revision) => revision + 1);
  }, [geometry]);

  useEffect(() => {
    latestRoutes.current = routes;
    publish();
  }, [routes, publish]);

  const onItemLayout = (key: string, x: number, width: number) => {
    if (!Number.isFinite(x) || !Number.isFinite(width) || width <= 0) return;
    boxes.current.set(key, { x, width });
    publish();
  };

  const getTabGeometry = (key: string) => boxes.current.get(key);

  return { geometry, onItemLayout, getTabGeometry, geometryRevision };
}

/**
 * A null reads as undefined, so two unmeasured tabs are equal, while a null differs from any
 * stored box, whose numbers are finite.
 */
function areSameLists(a: GeometryList, b: GeometryList): boolean {
  return (
    a.length === b.length &&
    a.every((box, index) => box?.x === b[index]?.x && box?.width === b[index]?.width)
  );
}
