/*
 * Holds the colours, font faces and shadows of the app as constants that are built once, when the
 * module loads. Palettes comes first, since theme spreads it into its colours and takes shadow
 * colours from it, and the two navigation styles at the end read from both. Moving one above what
 * it reads would fail at load. Since the objects are `as const`, keys and values keep their
 * literal types, from which the font types are derived.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { fontFamily } from '@/platform/fontFamily';

/**
 * Within a numbered palette a higher number is a darker shade, but the ranges differ: primary ends
 * at 700, secondaryAccent at 400, and tintedGrey begins at 500. A shade that one palette has may
 * thus be a type error in another. Some colours are written out twice, such as '#22C55E' in
 * highlight.good and success[500], so changing one leaves the other as it is.
 */
export const Palettes = {
  primary: {
    50: '#F9F5FF',
    100: '#F0E5FE',
    200: '#D6B8FD',
    300: '#BF91FC',
    400: '#AB6CFB',
    500: '#8B48E2',
    600: '#7832D3',
    700: '#5B11BD',
  },
  secondary: {
    50: '#F6FEFF',
    100: '#DFF7F9',
    200: '#BFEFF3',
    300: '#80E0E7',
    400: '#27C5CF',
    500: '#24B4BD',
    600: '#20A2AB',
    700: '#1C8B93',
  },
  secondaryAccent: {
    50: '#FDEEAA',
    100: '#FDDF83',
    200: '#FDCE66',
    300: '#FBBB4F',
    400: '#F2A940',
  },
  grey: {
    50: '#F9F8FA',
    100: '#F3F2F6',
    200: '#ECEAF0',
    300: '#D4D1DC',
    400: '#CCCACD',
    500: '#A29EAA',
    600: '#8A8594',
    700: '#676272',
    800: '#3A3742',
    900: '#25232A',
  },
  tintedGrey: {
    500: '#615776',
    600: '#504566',
    700: '#43375B',
    800: '#3A2F4F',
  },
  highlight: {
    neutral: '#38BDF8',
    good: '#22C55E',
    low: '#FACC15',
    medium: '#FB923C',
    high: '#DC2626',
  },
  success: {
    50: '#F0FDF4',
    100: '#DCFCE7',
    200: '#BBF7D0',
    300: '#86EFAC',
    400: '#4ADE80',
    500: '#22C55E',
    600: '#16A34A',
    700: '#15803D',
    800: '#166534',
    900: '#14532D',
  },
  warning: {
    50: '#FDFBF3',
    100: '#FBF6E6',
    200: '#FDCE66',
    300: '#FBBB4F',
    400: '#F9A33E',
    500: '#FC961E',
    600: '#EA8917',
    700: '#D07509',
    800: '#BC6703',
    900: '#914E00',
  },
  error: {
    50: '#FEF2F2',
    100: '#FEE2E2',
    200: '#FECACA',
    300: '#FCA5A5',
    400: '#F87171',
    500: '#EF4444',
    600: '#DC2626',
    700: '#B91C1C',
    800: '#991B1B',
    900: '#7F1D1D',
  },
  custom: { swap: { yellow: '#FEC277' } },
} as const;

/**
 * The spread comes after white and black, so a palette with either name would replace it. Each
 * shadow is given twice over: Android draws it from `elevation`, iOS from the `shadow…` values.
 */
export const theme = {
  colors: { white: '#FFFFFF', black: '#16181D', ...Palettes },
  customFonts: {
    inter: {
      thin: { fontFamily: fontFamily('Inter-Thin'), fontWeight: '100' },
      light: { fontFamily: fontFamily('Inter-Light'), fontWeight: '300' },
      regular: { fontFamily: fontFamily('Inter-Regular') },
      medium: { fontFamily: fontFamily('Inter-Medium'), fontWeight: '500' },
      semiBold: { fontFamily: fontFamily('Inter-SemiBold'), fontWeight: '600' },
      bold: { fontFamily: fontFamily('Inter-Bold'), fontWeight: 'bold' },
      black: { fontFamily: fontFamily('Inter-Black') },
    },
    poppins: {
      thin: { fontFamily: fontFamily('Poppins-Thin'), fontWeight: '100' },
      light: { fontFamily: fontFamily('Poppins-Light'), fontWeight: '300' },
      regular: { fontFamily: fontFamily('Poppins-Regular') },
      medium: { fontFamily: fontFamily('Poppins-Medium'), fontWeight: '500' },
      semiBold: { fontFamily: fontFamily('Poppins-SemiBold'), fontWeight: '600' },
      bold: { fontFamily: fontFamily('Poppins-Bold'), fontWeight: 'bold' },
      black: { fontFamily: fontFamily('Poppins-Black'), fontWeight: '800' },
    },
  },
  shadows: {
    ios: {
      shadowColor: '#000',
      shadowOffset: { width: 0, height: 2 },
      shadowOpacity: 0.25,
      shadowRadius: 3.84,
      elevation: 5,
    },
    timer: {
      shadowColor: Palettes.grey[500],
      shadowOffset: { width: 0, height: 4 },
      shadowOpacity: 1,
      shadowRadius: 10,
      elevation: 8,
    },
    card: {
      shadowColor: Palettes.primary[700],
      shadowOffset: { width: 0, height: 2 },
      shadowOpacity: 0.1,
      shadowRadius: 3,
      elevation: 5,
    },
  },
} as const;

export type FontFamily = keyof typeof theme.customFonts;
/**
 * Taken from inter alone, yet it fits poppins too as long as both list the same seven keys.
 */
export type FontWeight = keyof typeof theme.customFonts.inter;

/**
 * Both `elevation` and `shadowOpacity` are zero so that neither Android nor iOS draws a shadow;
 * the bottom line alone sets the bar off.
 */
export const searchBarStyle = {
  borderBottomWidth: 1,
  borderColor: Palettes.grey[100],
  borderRadius: 0,
  elevation: 0,
  shadowOpacity: 0,
} satisfies ViewStyle;

/**
 * `satisfies` checks each inner style against React Native's types without widening it, so '500'
 * stays a valid weight.
 */
export const topTabsStyle = {
  // Dark enough for small labels in poor light.
  tabBarActiveTintColor: Palettes.primary[600],
  tabBarInactiveTintColor: Palettes.grey[700],
  tabBarStyle: { borderBottomWidth: 0, backgroundColor: theme.colors.white } satisfies ViewStyle,
  tabBarLabelStyle: { textTransform: 'none', fontWeight: '500', fontSize: 12 } satisfies TextStyle,
  tabBarIndicatorStyle: { backgroundColor: Palettes.primary[400] } satisfies ViewStyle,
} as const;
