/*
 * Catches errors thrown while its children render and shows a failure screen in their place.
 * Reload drops unused query answers and then mounts the children anew, so that they fetch again.
 * Errors in event handlers or promises do not come through here.
 */
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { queryClient } from '@/http/queryClient';
import { useTranslation } from '@/i18n/useTranslation';
import { reportCrash } from '@/platform/crashReports';
import { Button } from './Button';
import { HeaderBackButton } from './header/HeaderBackButton';
import { Screen } from './Screen';
import { LiveText } from './LiveText';

interface Props {
  /** Leaves the screen, where there is one beneath. */
  onClose?: () => void;
  children: ReactNode;
}

/** Keeps a fault within its screen: without this, one surprising answer ends the whole app. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  /**
   * Runs while React renders, so it only returns state; the report, a side effect, waits for
   * componentDidCatch.
   */
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    reportCrash(error);
  }

  /**
   * An arrow function, since it is handed on as a callback and needs its `this`.
   */
  private reload = () => {
    // The answer that could not be drawn is among those that nobody shows now.
    queryClient.removeQueries({ type: 'inactive' });
    // Must follow the removal: children that mount first would find the same cached answer and
    // fail again. If they do fail again, the failure screen simply returns.
    this.setState({ hasFailed: false });
  };

  override render() {
    const { children, onClose } = this.props;
    return this.state.hasFailed ? <Failure onClose={onClose} onReload={this.reload} /> : children;
  }
}

/**
 * A function of its own because the class cannot use the translation hook. An error thrown in here
 * goes to the next boundary above, not to this one.
 */
function Failure({ onClose, onReload }: { onClose?: () => void; onReload: () => void }) {
  const { t } = useTranslation();
  return (
    <Screen style={styles.screen}>
      <View style={styles.header}>{onClose && <HeaderBackButton onPress={onClose} />}</View>
      <View style={styles.middle}>
        <LiveText role="alert" size={16} style={styles.text}>
          {t('unexpectedError')}
        </LiveText>
        <Button variant="outlined" fullWidth={false} onPress={onReload}>
          {t('shared:actions.reload')}
        </Button>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { padding: 8 },
  header: { height: 44, flexDirection: 'row' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  text: { textAlign: 'center' },
});
