const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');
const { withSplitScripts } = require('./scripts/splitScripts');

if (process.env.NODE_ENV === 'production' && !process.env.EXPO_PUBLIC_STORAGE_KEY) {
  console.error('Set EXPO_PUBLIC_STORAGE_KEY: a release build cannot open its store without it.');
  process.exit(1);
}

const config = getDefaultConfig(__dirname);

// Build settings are written into the code, and all checkouts share one cache: without this, a build
// could carry the storage key of another.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');

// The browser's SQLite engine and fonts are files beside the scripts.
config.resolver.assetExts.push('wasm', 'woff2');

// A module runs when it is first used, not when the app starts. These run at once: all code leans on
// them, and `expo` sets up how split code is loaded.
const nonInlinedRequires = [
  'react',
  'react/jsx-dev-runtime',
  'react/jsx-runtime',
  'react-native',
  'expo',
];
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...details) => {
  const options = await getTransformOptions(...details);
  const transform = { ...options.transform, inlineRequires: true, nonInlinedRequires };
  return { ...options, transform };
};

// Only developer builds make this check, but every build would carry its 6 kB.
const VERSION_CHECK = 'react-native-reanimated/scripts/validate-worklets-version';

// In a browser every start would load and mostly run these parts of the animation kits: lists, which
// nothing animates, and ready-made ways to come and go, of which the app has its own.
const UNUSED_MOTION =
  /^\.\/(components\/Animated(Flat|Section)List|component\/FlatList|layoutReanimation|animation\/\w+\.web)$/;

// Browsers get its sources: its ready build runs the whole kit to get at a few parts of it.
const FLASH_LIST = '@shopify/flash-list';

// The bench builds with an entry of its own, and with all else as the app has it.
const appEntry = require.resolve(`./${require('./package.json').main}`);
const benchEntry = process.env.MIRELO_ENTRY && require.resolve(`./${process.env.MIRELO_ENTRY}`);

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === VERSION_CHECK && !context.dev) return { type: 'empty' };
  if (platform === 'web' && UNUSED_MOTION.test(name)) return { type: 'empty' };
  const wanted = platform === 'web' && name === FLASH_LIST ? `${FLASH_LIST}/src/index` : name;
  const found = context.resolveRequest(context, wanted, platform);
  return benchEntry && found.filePath === appEntry ? { ...found, filePath: benchEntry } : found;
};

config.serializer.customSerializer = withSplitScripts(config.serializer.customSerializer);

module.exports = config;
