import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useTranslation } from '@/i18n/useTranslation';
import { theme } from '../theme';
import { AdjustableHeaderTitle } from './AdjustableHeaderTitle';
import { LoadingIconButton } from './LoadingIconButton';

const { colors, customFonts } = theme;

/** The screen options of the app's header bars: dark, white, and one that does not show on white. */
export function useHeaderBarStyle() {
  const { t } = useTranslation();
  const common = {
    // Until a screen has set its own, the bar would show the name of the route.
    title: '',
    headerTitleAlign: 'center',
    headerBackTitle: t('back'),
  } satisfies NativeStackNavigationOptions;

  const headerBarStyle: NativeStackNavigationOptions = {
    ...common,
    headerShadowVisible: false,
    headerStyle: { backgroundColor: colors.tintedGrey[700] },
    headerTintColor: colors.white,
    headerTitle: (title) => <AdjustableHeaderTitle {...title} />,
    headerBackTitleStyle: customFonts.inter.regular,
    // For anything else, false included, an iPhone draws an empty button.
    headerLeft: ({ canGoBack }) => (canGoBack ? <BackButton color={colors.white} /> : undefined),
  };
  const headerBarStyleWhite: NativeStackNavigationOptions = {
    ...common,
    // The phone's own way to draw a thin line under the bar.
    headerShadowVisible: true,
    headerStyle: { backgroundColor: colors.white },
    headerTintColor: colors.black,
    headerTitle: (title) => <AdjustableHeaderTitle {...title} font="inter" weight="semiBold" />,
    headerBackTitleStyle: customFonts.inter.medium,
    headerLeft: ({ canGoBack }) => (canGoBack ? <BackButton color={colors.black} /> : undefined),
  };
  const headerBarStyleClear: NativeStackNavigationOptions = {
    ...headerBarStyleWhite,
    headerShadowVisible: false,
    headerTintColor: colors.grey[700],
  };
  return { headerBarStyle, headerBarStyleWhite, headerBarStyleClear };
}

/** For a screen that its stack would not offer to leave. */
export function BackButton({ color }: { color: string }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <LoadingIconButton
      icon="material-community/arrow-left"
      label={t('back')}
      color={color}
      onPress={() => navigation.goBack()}
    />
  );
}
