import { type ComponentProps, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormSubmitContext } from '../form/FormSubmitContext';
import { KeyboardAwareScrollViewContext } from '../form/KeyboardAwareScrollViewContext';
import { useScrollIntoView } from '../form/useScrollIntoView';
import { useFieldInView } from '@/platform/useFieldInView';
import { ButtonRow } from '../ButtonRow';
import { Icon } from '../Icon';
import { Heading } from '../Heading';
import { theme } from '../theme';
import { AppModal } from './AppModal';

interface Props extends Pick<
  ComponentProps<typeof AppModal>,
  'isVisible' | 'onBackdropPress' | 'isBusy'
> {
  title?: string;
  icon?: string;
  children: ReactNode;
}

/** A titled card for short forms: a `FormDialogContent`, then `FormDialogActions`. */
export function FormDialog({ title, icon, children, ...modal }: Props) {
  return (
    <AppModal {...modal} kind="form" label={title}>
      <View style={styles.card}>
        {!!title && (
          <View style={styles.header}>
            {!!icon && <Icon name={icon} size={24} color={theme.colors.white} />}
            <Heading size={16} color={theme.colors.white} style={styles.title}>
              {title}
            </Heading>
          </View>
        )}
        {/* The return key is not for the form that has opened the dialog. */}
        <FormSubmitContext value={undefined}>{children}</FormSubmitContext>
      </View>
    </AppModal>
  );
}

export function FormDialogContent({ children }: { children: ReactNode }) {
  const scrollView = useFieldInView();
  const { scrollIntoView, onScroll } = useScrollIntoView(scrollView.ref);
  return (
    <ScrollView
      {...scrollView}
      onScroll={onScroll}
      scrollEventThrottle={16}
      style={styles.content}
      contentContainerStyle={styles.inner}
      keyboardShouldPersistTaps="handled"
    >
      <KeyboardAwareScrollViewContext value={{ scrollIntoView }}>
        {children}
      </KeyboardAwareScrollViewContext>
    </ScrollView>
  );
}

export const FormDialogActions = ({ children }: { children: ReactNode }) => (
  <ButtonRow style={styles.actions}>{children}</ButtonRow>
);

const styles = StyleSheet.create({
  card: {
    maxHeight: '90%',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.colors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 16,
    backgroundColor: theme.colors.primary[500],
  },
  title: { flexShrink: 1 },
  content: { flexGrow: 0, flexShrink: 1, maxHeight: 400 },
  inner: { padding: 16, paddingBottom: 4 },
  actions: { width: '100%', padding: 16, paddingTop: 12 },
});
