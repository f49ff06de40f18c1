import { DefaultTheme, type Theme } from '@react-navigation/native';
import { theme } from './theme';

export const NavigationTheme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: theme.colors.white },
};
