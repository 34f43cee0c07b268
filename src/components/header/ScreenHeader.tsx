/*
 * Lays out the header as one row: back button, logo and title on the left, then the optional
 * buttons, each switched on by a prop. While a search is active, a search layer lies over this
 * resting content, which stays mounted but takes no touches or focus. The component holds no
 * search state: the caller passes the text, the two search flags and the animated styles, and
 * hears of presses and typing through callbacks. Size and top padding come from the header metrics
 * unless the caller overrides them.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import logo from '@/assets/images/logo.svg';
import { Pressable, type PressableProps } from '@/components/controls/Pressable';
import { setFocusable } from '@/components/dialogs/focus';
import { Icon } from '@/components/icons/Icon';
import { LanguageIcon, ProfileIcon, SearchIcon } from '@/components/icons/lineIcons';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { linesFor, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { BackButton } from './BackButton';
import { DailyStreakHeaderPill } from './DailyStreakHeaderPill';
import { HeaderHelpTooltip } from './HeaderHelpTooltip';
import { HeaderSearchLayer } from './HeaderSearchLayer';
import { HEADER_ROW_BOX, useHeaderMetrics } from './headerMetrics';
import { useSpokenTitle } from './useSpokenTitle';

type AnimatedViewStyle = StyleProp<AnimatedStyle<ViewStyle>>;

interface HeaderProps {
  /**
   * Without a title its text element still takes up the free space, but has no heading role.
   */
  title?: string;
  /** Any set value shows the back button. */
  leftIcon?: unknown;
  onLeftPress?: () => void;
  showLogo?: boolean;
  showBorder?: boolean;
  /** By default at least that of the header metrics, from which `topPadding` comes as well. */
  height?: number;
  topPadding?: number;
  /**
   * The flag alone decides whether a button shows. The handler beside it is optional, and without
   * one the button is still drawn. The same goes for search, history, streaks and profile.
   */
  showLanguageIcon?: boolean;
  onLanguagePress?: () => void;
  showSearchIcon?: boolean;
  onSearchPress?: () => void;
  showHistoryIcon?: boolean;
  onHistoryPress?: () => void;
  showDailyStreaksIcon?: boolean;
  onDailyStreaksPress?: () => void;
  /**
   * Has no flag of its own: the help button appears for any truthy content, so an empty string
   * shows none.
   */
  helpTooltipContent?: ReactNode;
  showProfileIcon?: boolean;
  onProfilePress?: () => void;
  profileIconUrl?: string | null;
  /**
   * Shows the search layer, takes the search button out of the row and shuts off the resting
   * content.
   */
  isSearchActive?: boolean;
  /** Keeps the search layer while the caller animates it away. */
  isSearchTransitioning?: boolean;
  onSearchClose?: () => void;
  /**
   * An empty string by default, so that the field always has a value to show.
   */
  searchText?: string;
  onSearchTextChange?: (text: string) => void;
  /**
   * Moves or fades the resting content. The next two style the whole search layer and, within it,
   * the back arrow alone, so a caller can animate the three separately.
   */
  headerContentAnimatedStyle?: AnimatedViewStyle;
  searchBarAnimatedStyle?: AnimatedViewStyle;
  backArrowAnimatedStyle?: AnimatedViewStyle;
}

/**
 * The bar at the top of most screens. It is drawn again only when a prop changes by identity, so
 * callers keep their callbacks and animated styles stable.
 */
export function Header({
  title,
  leftIcon,
  onLeftPress,
  showLogo = false,
  showBorder = true,
  height,
  topPadding,
  showLanguageIcon = false,
  onLanguagePress,
  showSearchIcon = false,
  onSearchPress,
  showHistoryIcon = false,
  onHistoryPress,
  showDailyStreaksIcon = false,
  onDailyStreaksPress,
  helpTooltipContent,
  showProfileIcon = false,
  onProfilePress,
  profileIconUrl,
  isSearchActive = false,
  isSearchTransitioning = false,
  onSearchClose,
  searchText = '',
  onSearchTextChange,
  headerContentAnimatedStyle,
  searchBarAnimatedStyle,
  backArrowAnimatedStyle,
}: HeaderProps) {
  // A given height is both the height and the minimum. Without one, only the metrics' card height
  // is set as a minimum, and the header can grow with its content.
  const metrics = useHeaderMetrics();
  useSpokenTitle(title);
  // Truthiness counts, so null, 0 or an empty string leaves the button out. The value itself is
  // never drawn; without a button, the row adds the left padding that the button would have
  // brought.
  const hasBackButton = Boolean(leftIcon);
  const contentRef = useRef<View>(null);
  // Hiding the content from screen readers and touches does not take its buttons out of the
  // keyboard's reach, so focus is switched here as well. It runs after rendering, when the ref is
  // filled, and again whenever the search starts or ends.
  useEffect(() => setFocusable(contentRef.current, !isSearchActive), [isSearchActive]);

  // The title is rendered even when empty, because its flex pushes the buttons to the right end.
  // The search button depends on isSearchActive alone and is back as soon as the closing
  // transition begins, while the layer stays until both flags are false.
  return (
    <View
      style={[
        styles.header,
        { height, minHeight: height ?? metrics.cardHeight },
        { paddingTop: topPadding ?? metrics.contentTop },
        showBorder && styles.border,
      ]}
    >
      <View style={[styles.row, !hasBackButton && styles.rowStart]}>
        <Animated.View
          ref={contentRef}
          aria-hidden={isSearchActive}
          pointerEvents={isSearchActive ? 'none' : 'auto'}
          style={[styles.content, headerContentAnimatedStyle]}
        >
          {hasBackButton && <BackButton onPress={onLeftPress} style={styles.back} />}
          {showLogo && (
            <OptimizedImage
              source={logo}
              aria-label="Mirelo"
              resizeMode="contain"
              style={styles.logo}
            />
          )}
          <Text
            role={title ? 'heading' : undefined}
            numberOfLines={linesFor(1)}
            style={styles.title}
          >
            {title}
          </Text>
          {showLanguageIcon && (
            <HeaderButton aria-label="Language" onPress={onLanguagePress}>
              <LanguageIcon width={S(21)} height={S(18)} color={palette.neutral[200]} />
            </HeaderButton>
          )}
          {showSearchIcon && !isSearchActive && (
            <HeaderButton aria-label="Search" onPress={onSearchPress} style={styles.searchButton}>
              <SearchIcon size={theme.iconSizes[24]} color={palette.neutral[700]} />
            </HeaderButton>
          )}
          {showHistoryIcon && (
            <HeaderButton aria-label="History" onPress={onHistoryPress}>
              <Icon name="history" size={theme.iconSizes[24]} color={theme.colors.text} />
            </HeaderButton>
          )}
          {showDailyStreaksIcon && <DailyStreakHeaderPill onPress={onDailyStreaksPress} />}
          {helpTooltipContent ? <HeaderHelpTooltip content={helpTooltipContent} /> : null}
          {showProfileIcon && (
            <HeaderButton
              aria-label="Profile"
              onPress={onProfilePress}
              style={styles.profileButton}
            >
              <OptimizedImage
                uri={profileIconUrl}
                resizeMode="contain"
                style={styles.profilePicture}
                fallback={<ProfileIcon size={theme.iconSizes[24]} color="#6F6B68" />}
              />
            </HeaderButton>
          )}
        </Animated.View>
        {(isSearchActive || isSearchTransitioning) && (
          <HeaderSearchLayer
            isActive={isSearchActive}
            text={searchText}
            onTextChange={onSearchTextChange}
            onClose={onSearchClose}
            style={searchBarAnimatedStyle}
            backArrowStyle={backArrowAnimatedStyle}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Gives the header's icon buttons one square size. The caller's style comes last and wins, which
 * is how the profile button gets its narrower width of 30 and keeps the common height.
 */
function HeaderButton({ style, ...props }: PressableProps & { style?: StyleProp<ViewStyle> }) {
  return <Pressable {...props} style={[styles.button, style]} />;
}

/**
 * The header's overflow stays visible, and its zIndex puts it above siblings that it overlaps. The
 * profile picture is 28 wide with a radius of 14, which makes it a circle; changing one means
 * changing the other.
 */
const styles = StyleSheet.create({
  header: { width: '100%', zIndex: 20, overflow: 'visible' },
  border: {
    borderBottomWidth: theme.dimensions.borderWidth,
    borderBottomColor: theme.colors.backgroundSecondary,
  },
  row: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: spacing.sm,
  },
  // The back button brings its own space.
  rowStart: { paddingLeft: spacing.md },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  back: {
    justifyContent: 'center',
    minHeight: S(HEADER_ROW_BOX),
    paddingLeft: spacing.md,
    marginRight: spacing.sm,
  },
  logo: { width: S(90), height: S(35) },
  // A title that is written from the right keeps off the edge, or off what follows it.
  title: {
    ...typographyTokens.heading3,
    flex: 1,
    paddingRight: spacing.sm,
    color: theme.colors.text,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(HEADER_ROW_BOX),
    height: S(HEADER_ROW_BOX),
  },
  searchButton: { marginRight: spacing.xs },
  profileButton: { width: S(30) },
  profilePicture: { width: S(28), height: S(28), borderRadius: S(14) },
});
