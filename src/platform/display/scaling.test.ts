test.each([
  ['the phone that sizes are written for', 350, 680, [10, 10, 10]],
  ['a larger phone', 420, 1360, [12, 20, 11]],
  ['a wide window, where the app is a column of 430 points', 1400, 680, [12.29, 10, 11.14]],
])('ten points on %s', (_screen, width, height, expected) => {
  jest.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(width);
  jest.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(height);
  jest.isolateModules(() => {
    const { S, V, M }: typeof import('./scaling') = jest.requireActual('./scaling');
    expect([S(10), V(10), M(10)].map((size) => Number(size.toFixed(2)))).toEqual(expected);
  });
});
