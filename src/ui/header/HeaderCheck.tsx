/*
 * Draws nothing in the screen itself: it puts a check button at the right of the header through
 * the navigation options and turns off the gestures that would close the screen. What a press
 * does, and when the button is busy or disabled, comes from the caller.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsPicking } from '../files/pickingFile';
import { theme } from '../theme';
import { AdjustableHeaderTitle } from './AdjustableHeaderTitle';
import { ClosedByButtons } from './ClosedByButtons';
import { HeaderShield } from './HeaderShield';
import { LoadingIconButton } from './LoadingIconButton';
import { NavigationOptions } from './NavigationOptions';

type Props = Pick<
  ComponentProps<typeof LoadingIconButton>,
  'label' | 'loading' | 'disabled' | 'onPress'
> & {
  /** Another button before it. */
  before?: ReactNode;
};

/** The check in the bar above the screen that it stands in: it saves, sends or confirms what is there. */
export function HeaderCheck({ before, loading, ...button }: Props) {
  // While this is true the check shows its spinner and cannot be pressed, even if the caller
  // passes no loading.
  const isPicking = useIsPicking();
  return (
    <>
      <ClosedByButtons />
      <NavigationOptions
        navigationOptions={{
          ...(before && {
            // The key is left out when no button stands before the check, so that the navigator's
            // own title is not overridden.
            headerTitle: (title) => <AdjustableHeaderTitle {...title} isBeforeTwo />,
          }),
          // The options are a new object on every render, so NavigationOptions sets them again and
          // the button in the bar follows the current props.
          headerRight: () => (
            <View style={styles.buttons}>
              {before}
              <LoadingIconButton
                {...button}
                loading={loading || isPicking}
                icon="material-community/check"
                color={theme.colors.white}
              />
              <HeaderShield />
            </View>
          ),
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
