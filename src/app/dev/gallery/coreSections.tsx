/*
 * The shared building blocks of the app are laid out here as gallery pages: colours, text,
 * controls, fields, icons, pictures, surfaces, dialogs and skeletons. The exported list pairs
 * titles with components, and the gallery renders them from there. Pages that need interaction
 * keep their own local state, so nothing passes between them. Pictures come from data URIs written
 * into the code, which means that they need no server. `Column`, `Row` and `Caption` give the
 * pages a common layout.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GLYPHS, type GlyphName, isGlyphName } from '@/assets/icons/glyphs';
import { Button } from '@/components/controls/Button';
import { WideButton } from '@/components/controls/WideButton';
import { ConfirmationModal } from '@/components/dialogs/ConfirmationModal';
import { deleteChatConfirmation, replaceValue } from '@/components/dialogs/confirmationCopy';
import { ModalTopSeparator } from '@/components/dialogs/ModalTopSeparator';
import { InputField } from '@/components/fields/InputField';
import { SearchBar } from '@/components/fields/SearchBar';
import { TextInput } from '@/components/fields/TextInput';
import { Header } from '@/components/header/ScreenHeader';
import { CircleCloseIcon } from '@/components/icons/CircleCloseIcon';
import { CoinIcon } from '@/components/icons/CoinIcon';
import { Icon } from '@/components/icons/Icon';
import { LogoMark } from '@/components/icons/LogoMark';
import {
  BackArrowIcon,
  HelpIcon,
  LanguageIcon,
  ProfileIcon,
  SearchIcon,
} from '@/components/icons/lineIcons';
import { RemoteIcon } from '@/components/icons/RemoteIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { RemoteSvgImage } from '@/components/images/RemoteSvgImage';
import { Loader } from '@/components/loader/Loader';
import { LoadingScreen } from '@/components/loader/LoadingScreen';
import { spinnerAnimation } from '@/components/loader/spinnerAnimation';
import { Animation, type AnimationHandle } from '@/components/lottie/Animation';
import { applyColorToLottie } from '@/components/lottie/lottieColor';
import { BotProfileSkeleton } from '@/components/skeletons/BotProfileSkeleton';
import { ChatListSkeleton } from '@/components/skeletons/ChatListSkeleton';
import { CreatorProfileSkeleton } from '@/components/skeletons/CreatorProfileSkeleton';
import { GridTabSkeleton } from '@/components/skeletons/GridTabSkeleton';
import { HomeSkeleton } from '@/components/skeletons/HomeSkeleton';
import {
  MessageHistoryDetailSkeleton,
  MessageHistoryListSkeleton,
} from '@/components/skeletons/MessageHistorySkeletons';
import { ScenesSkeleton } from '@/components/skeletons/ScenesSkeleton';
import { ShimmerSweep, useShimmerSweep } from '@/components/skeletons/ShimmerSweep';
import { InnerLinearShadowView } from '@/components/surfaces/InnerLinearShadowView';
import { InnerShadowView } from '@/components/surfaces/InnerShadowView';
import type { InnerShadowPreset } from '@/components/surfaces/innerShadowPresets';
import { PlatformBlurView } from '@/components/surfaces/PlatformBlurView';
import { Text } from '@/components/text/Text';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { GallerySection } from './section';

/**
 * A 90 by 60 drawing with a circle in the middle, so that cropping and stretching are easy to see.
 * The markup is percent-encoded; `%23` in particular must stay encoded, since a bare # would begin
 * the URI's fragment and cut the picture off.
 */
const SAMPLE_PICTURE =
  'data:image/svg+xml,%3Csvg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 60"%3E%3Crect width="90" height="60" fill="%234F95F5"/%3E%3Ccircle cx="45" cy="30" r="22" fill="%23FFD099"/%3E%3C/svg%3E';

/**
 * The same drawing cropped to a square by its viewBox: it now shows x from 15 to 75, which keeps
 * the circle at x = 45 centred. `replace` returns the text unchanged if it finds no match, so the
 * two viewBox strings must be edited together.
 */
const SAMPLE_PORTRAIT = SAMPLE_PICTURE.replace('0 0 90 60', '15 0 60 60');

const nothing = () => {};

/**
 * These entries have no `staysDark` of their own; `coreSections` adds it to all of them when it
 * spreads this list.
 */
const skeletons: GallerySection[] = [
  { title: 'Home skeleton', Content: () => <HomeSkeleton /> },
  { title: 'Grid skeleton', Content: () => <GridTabSkeleton numberOfRows={1} /> },
  { title: 'Chat list skeleton', Content: () => <ChatListSkeleton numberOfItems={3} /> },
  { title: 'Scenes skeleton', Content: () => <ScenesSkeleton /> },
  { title: 'Message history skeleton', Content: () => <MessageHistoryListSkeleton /> },
  { title: 'Message day skeleton', Content: () => <MessageHistoryDetailSkeleton /> },
  { title: 'Creator skeleton', Content: () => <CreatorProfileSkeleton /> },
  { title: 'Bot profile skeleton', Content: () => <BotProfileSkeleton /> },
];

/**
 * The page components are function declarations further down, which are hoisted and can therefore
 * be named here. Turning one into a `const` arrow function below this list would throw when the
 * module loads.
 */
export const coreSections: GallerySection[] = [
  { title: 'Colors', Content: Colors },
  { title: 'Text styles', Content: TextStyles },
  { title: 'Buttons', Content: Buttons },
  { title: 'Loaders', Content: Loaders },
  { title: 'Loading screen', Content: () => <LoadingScreen />, fills: true },
  { title: 'Input fields', Content: InputFields, staysDark: true },
  { title: 'Headers', Content: Headers, staysDark: true },
  { title: 'Icons', Content: Icons },
  { title: 'Pictures', Content: Pictures },
  { title: 'Surfaces', Content: Surfaces },
  { title: 'Confirmation', Content: Confirmation },
  ...skeletons.map((skeleton) => ({ ...skeleton, staysDark: true })),
];

function Colors() {
  const { colors } = useTheme();
  // The predicate drops theme entries that are not plain strings, since a swatch needs a value it
  // can use as `backgroundColor`, and it tells TypeScript that the remaining pairs are strings.
  const swatches = Object.entries(colors).filter((entry): entry is [string, string] => {
    return typeof entry[1] === 'string';
  });
  return (
    <Column>
      <Row>
        {swatches.map(([name, color]) => (
          <View key={name} style={styles.swatch}>
            <View style={[styles.color, { backgroundColor: color }]} />
            <Caption text={name} />
          </View>
        ))}
      </Row>
    </Column>
  );
}

/**
 * The tokens are read from the table itself, so a new text style appears here without any change
 * to this page. One line per sample keeps large styles from wrapping.
 */
function TextStyles() {
  return (
    <Column>
      {Object.entries(typographyTokens).map(([name, style]) => (
        <Text key={name} numberOfLines={1} style={style}>
          {name} Every story begins
        </Text>
      ))}
    </Column>
  );
}

/**
 * The first button counts its presses, which shows whether a press arrives and whether the title
 * redraws. The others have a handler that does nothing, as they are there for their looks,
 * including the overlap of disabled and loading.
 */
function Buttons() {
  const [presses, setPresses] = useState(0);
  return (
    <Column>
      <Button title={`Pressed ${presses} times`} onPress={() => setPresses(presses + 1)} />
      <Button
        title="With icon"
        leftIcon={<Icon name="play" size={theme.iconSizes[20]} color={palette.white} />}
        onPress={nothing}
      />
      <Button title="Disabled" disabled onPress={nothing} />
      <Button title="Loading" loading onPress={nothing} />
      <Button title="Disabled and loading" disabled loading onPress={nothing} />
      <WideButton title="Wide" onPress={nothing} />
      <WideButton title="Wide and disabled" disabled onPress={nothing} />
      <WideButton title="Wide and outlined" isOutlined onPress={nothing} />
    </Column>
  );
}

function Loaders() {
  const { colors } = useTheme();
  // The handle is null until the animation has mounted, hence the `?.` in the press handler: a
  // press before then does nothing.
  const animation = useRef<AnimationHandle>(null);
  // Recolouring runs once, in the state initializer, and the result keeps its identity across
  // renders. Recolouring in the body would hand `Animation` a new source object on every render.
  const [source] = useState(() => applyColorToLottie(spinnerAnimation, palette.info[500]));
  return (
    <Column>
      <Row>
        <Loader size="small" color={colors.text} />
        <Loader size="medium" color={colors.primary} />
        <Loader color={colors.text} />
        <Animation ref={animation} source={source} style={styles.animation} />
      </Row>
      <Button title="Play the animation once" onPress={() => animation.current?.play()} />
    </Column>
  );
}

/**
 * All the fields edit one text, so typing in one shows how the others draw the same value, the
 * password field included. The counter measures that shared text, while `maxLength` is set on its
 * own field alone: 25 characters typed under "Name" make the count 25/20.
 */
function InputFields() {
  const [text, setText] = useState('');
  // Spread first in each field, so props written after it win. `SearchBar` takes just the value
  // and the setter from here.
  const field = { value: text, onChangeText: setText, placeholderTextColor: palette.neutral[600] };
  return (
    <Column>
      <InputField {...field} label="Name" required placeholder="Your name" />
      <InputField {...field} label="With an error" error="This name is taken" />
      <InputField
        {...field}
        placeholder="With parts on both sides"
        maxLength={20}
        leftComponent={<Icon name="account-outline" size={20} color={palette.neutral[600]} />}
        rightComponent={<Caption text={`${text.length}/20`} />}
      />
      <InputField {...field} placeholder="Password" secureTextEntry showBorder={false} />
      <TextInput
        {...field}
        aria-label="Several lines"
        placeholder="Several lines"
        multiline
        numberOfLines={3}
        style={styles.multiline}
      />
      <SearchBar value={text} onChangeText={setText} />
    </Column>
  );
}

/**
 * The first header is the one that opens its search, and it keeps the search text here so that
 * closing and reopening does not clear it. While the search is active,
 * `headerContentAnimatedStyle` gets the hidden style with opacity 0; otherwise it gets false,
 * which React Native ignores in a style. The long title in the second header tests how text is cut
 * when room runs out.
 */
function Headers() {
  const [isSearchActive, setIsSearchActive] = useState(false);
  const [searchText, setSearchText] = useState('');
  return (
    <View style={styles.headers}>
      <Header
        showLogo
        showLanguageIcon
        showSearchIcon
        showProfileIcon
        showDailyStreaksIcon
        isSearchActive={isSearchActive}
        onSearchPress={() => setIsSearchActive(true)}
        onSearchClose={() => setIsSearchActive(false)}
        searchText={searchText}
        onSearchTextChange={setSearchText}
        headerContentAnimatedStyle={isSearchActive && styles.hidden}
      />
      <Header leftIcon="back" title="A title that is much too long for the room it has" />
      <Header
        leftIcon="back"
        title="Story studio"
        showHistoryIcon
        helpTooltipContent="Describe the character, the place and how the story begins."
      />
      <Header title="Profile" showProfileIcon profileIconUrl={SAMPLE_PORTRAIT} showBorder={false} />
    </View>
  );
}

function Icons() {
  const { colors } = useTheme();
  // Shared by the line icons that take a `size`. `LanguageIcon` takes a width and a height
  // instead, 24 by 21, so it cannot use this object.
  const line = { size: 24, color: colors.text };
  return (
    <Column>
      <Row>
        <LogoMark size={32} />
        <BackArrowIcon {...line} />
        <SearchIcon {...line} />
        <HelpIcon {...line} />
        <ProfileIcon {...line} />
        <LanguageIcon width={24} height={21} color={colors.text} />
        <CircleCloseIcon size={24} circleFill={palette.neutral[900]} xFill={palette.neutral[400]} />
        <CoinIcon />
        <CoinIcon variant="silver" />
        <CoinIcon size={24} />
        {glyphNames.map((name) => (
          <Icon key={name} name={name} size={24} color={colors.text} />
        ))}
      </Row>
    </Column>
  );
}

/**
 * `Object.keys` is typed as plain strings, so the guard is what narrows them to `GlyphName`. The
 * constant stands below `Icons`, which works because `Icons` reads it when it renders, after the
 * whole module has run.
 */
const glyphNames: GlyphName[] = Object.keys(GLYPHS).filter(isGlyphName);

/**
 * A 90 by 60 picture in a 72 by 72 box makes the resize modes differ. Cover scales by 1.2 to 108
 * by 72 and loses 18 on the left and on the right; contain scales by 0.8 to 72 by 48 and leaves 12
 * above and below, where the box's background shows. The last sample gets a URI that holds HTML
 * instead of a picture, to bring up the fallback.
 */
function Pictures() {
  return (
    <Column>
      <Row>
        {(['cover', 'contain', 'stretch', 'center'] as const).map((resizeMode) => (
          <OptimizedImage
            key={resizeMode}
            uri={SAMPLE_PICTURE}
            resizeMode={resizeMode}
            style={styles.picture}
          />
        ))}
        <RemoteSvgImage uri={SAMPLE_PICTURE} width={90} height={60} />
        <RemoteIcon uri={SAMPLE_PICTURE} size={40} />
        <RemoteSvgImage
          uri="data:text/html,no picture"
          width={60}
          height={60}
          fallback={<Icon name="alert-circle" size={40} color={palette.error[500]} />}
        />
      </Row>
    </Column>
  );
}

/**
 * The shimmer's progress is created here and passed down, so one value could drive several sweeps
 * in step. The sweep sits in a box with `overflow: 'hidden'`, which clips it to the rounded
 * corners. The blur lies over the picture with 20 free on each side, so of the picture's height of
 * 90 a strip of 50 is blurred and the sharp rim stays visible for comparison.
 */
function Surfaces() {
  const progress = useShimmerSweep();
  const presets: InnerShadowPreset[] = ['card', 'soft', 'pressed', 'neumorphic-inset', 'subtle'];
  return (
    <Column>
      <ModalTopSeparator />
      <Row>
        {presets.map((preset) => (
          <InnerShadowView
            key={preset}
            preset={preset}
            backgroundColor={palette.neutral[300]}
            borderRadius={12}
            style={styles.surface}
          />
        ))}
        <InnerLinearShadowView
          colors={[palette.info[300], palette.primary[400]]}
          borderRadius={12}
          style={styles.surface}
        />
        <View style={[styles.surface, styles.placeholder]}>
          <ShimmerSweep progress={progress} />
        </View>
      </Row>
      <View>
        <OptimizedImage uri={SAMPLE_PICTURE} style={styles.backdropPicture} />
        <PlatformBlurView blurType="dark" blurAmount={8} style={styles.blur} />
      </View>
    </Column>
  );
}

function Confirmation() {
  // One modal serves three variants: any value but null opens it, and the value picks the variant.
  // Closing therefore clears `loading` and `singleAction` at the same moment as `visible`.
  const [shown, setShown] = useState<'plain' | 'loading' | 'single' | null>(null);
  const close = () => setShown(null);
  // `message` follows the spread, so the text with the name filled in replaces the template. The
  // spread makes a new object and leaves the shared copy untouched.
  const copy = {
    ...deleteChatConfirmation,
    message: replaceValue(deleteChatConfirmation.message, 'Aria'),
  };
  return (
    <Column>
      <Button title="Delete a chat" style={styles.button} onPress={() => setShown('plain')} />
      <Button
        title="While it runs (closes by itself)"
        style={styles.button}
        onPress={() => runFor(setShown)}
      />
      <Button title="Only one way out" style={styles.button} onPress={() => setShown('single')} />
      <ConfirmationModal
        {...copy}
        visible={shown !== null}
        loading={shown === 'loading'}
        singleAction={shown === 'single'}
        subMessage={shown === 'single' ? 'You can start again tomorrow.' : undefined}
        icon={<Icon name="delete-outline" size={24} color={palette.white} />}
        onClose={close}
        onConfirm={close}
      />
    </Column>
  );
}

/**
 * Shows the loading variant and takes it away after 1.5 seconds, as a finished request would. The
 * parameter's type asks for no more than the two values used here, and the wider state setter of
 * `Confirmation` still fits it.
 */
function runFor(setShown: (shown: 'loading' | null) => void) {
  setShown('loading');
  setTimeout(() => setShown(null), 1500);
}

function Column({ children }: { children: ReactNode }) {
  return <View style={styles.column}>{children}</View>;
}

/**
 * Wraps onto further lines, so a page can put in as many samples as it likes without scrolling
 * sideways.
 */
function Row({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

/**
 * Kept to one line, so a long colour name is cut at the swatch's width of 108 and the rows stay
 * even.
 */
function Caption({ text }: { text: string }) {
  return (
    <Text numberOfLines={1} style={styles.caption}>
      {text}
    </Text>
  );
}

/**
 * These styles are built once, when the module loads, from the palette and the static `theme`, so
 * they do not follow a change of theme. Colours that must follow it are read with `useTheme`
 * inside the pages and passed as props.
 */
const styles = StyleSheet.create({
  column: { gap: spacing.sm, paddingHorizontal: spacing.md },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.sm,
  },
  caption: { ...typographyTokens.body5, color: palette.neutral[400] },
  swatch: { width: 108 },
  color: { height: 28, borderWidth: 1, borderColor: palette.neutral[600], borderRadius: 6 },
  animation: { width: 48, height: 48 },
  multiline: {
    ...typographyTokens.para2,
    minHeight: 80,
    padding: spacing.sm,
    borderWidth: 1,
    borderColor: palette.neutral[900],
    borderRadius: theme.borderRadius.lg,
    color: theme.colors.text,
    backgroundColor: palette.background,
  },
  hidden: { opacity: 0 },
  button: { marginBottom: 0 },
  headers: { gap: spacing.sm },
  picture: { width: 72, height: 72, backgroundColor: palette.neutral[900] },
  surface: { width: 72, height: 56 },
  placeholder: { overflow: 'hidden', borderRadius: 12, backgroundColor: palette.background },
  backdropPicture: { height: 90, borderRadius: 12 },
  blur: { position: 'absolute', top: 20, left: 20, right: 20, bottom: 20, borderRadius: 12 },
});
