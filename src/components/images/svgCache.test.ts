import { getCached, hasCached, loadSvg, preloadSvg } from './svgCache';

const SVG = '<?xml version="1.0"?><!-- icon --><svg xmlns="http://www.w3.org/2000/svg"/>';
const request = jest.fn<Promise<Response>, [string]>();
const answer = (body: string, status = 200) =>
  ({ ok: status < 300, status, text: async () => body }) as Response;

beforeEach(() => {
  global.fetch = request as unknown as typeof fetch;
  request.mockReset().mockImplementation(async () => answer(SVG));
});

test('one request serves everybody who asks for a URL', async () => {
  const [first, second] = await Promise.all([loadSvg('/shared.svg'), loadSvg('/shared.svg')]);
  expect([first, second, await loadSvg('/shared.svg')]).toEqual([SVG, SVG, SVG]);
  expect(request).toHaveBeenCalledTimes(1);
});

test.each([
  ['a missing file', answer('', 404), 'HTTP 404'],
  ['a page that is no drawing', answer('<!doctype html><html><svg/></html>'), 'Not an SVG'],
])('%s is not remembered', async (name, response, message) => {
  request.mockResolvedValueOnce(response);
  await expect(loadSvg(name)).rejects.toThrow(message);
  await expect(loadSvg(name)).resolves.toBe(SVG);
});

test('an empty URL is never asked for', async () => {
  await expect(loadSvg('')).rejects.toThrow('Empty URI');
  await preloadSvg('');
  expect(request).not.toHaveBeenCalled();
});

test('of more than 50 drawings the first loaded goes, read or not', async () => {
  for (let index = 0; index < 50; index++) await loadSvg(`/${index}.svg`);
  expect(getCached('/0.svg')).toBe(SVG);
  await loadSvg('/50.svg');
  expect([hasCached('/0.svg'), hasCached('/1.svg'), hasCached('/50.svg')]).toEqual([
    false,
    true,
    true,
  ]);
});
