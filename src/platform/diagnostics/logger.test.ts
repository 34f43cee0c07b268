import { Logger } from './logger';

jest.mock('@/config/buildConfig', () => ({ devMode: true }));

const config = jest.requireMock('@/config/buildConfig');

const channels = ['log', 'warn', 'info'] as const;
const written = channels.map((channel) =>
  jest.spyOn(console, channel).mockImplementation(() => undefined),
);
const lines = () => written.flatMap((channel) => channel.mock.calls);

beforeEach(() => jest.clearAllMocks());

test('a release build writes errors only', () => {
  config.devMode = false;
  const logger = new Logger();
  for (const channel of channels) logger[channel]('quiet');
  expect(lines()).toEqual([]);
  logger.error('loud', 1);
  expect(lines()).toEqual([['loud', 1]]);
  config.devMode = true;
});

test('a developer build writes everything, each message once', () => {
  const logger = new Logger();
  for (const channel of channels) logger[channel](channel);
  expect(written.map((channel) => channel.mock.calls)).toEqual([[['log']], [['warn']], [['info']]]);
});

test('prefixes turn the message into text and replace each other', () => {
  const details = { a: 1 };
  new Logger().log(details);
  new Logger({ prefix: 'A' }).withPrefix('B').log(12, details);
  expect(lines()).toEqual([[details], ['[B] 12', details]]);
});
