import { type ReactNode, useId, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useFieldInView } from '@/platform/useFieldInView';
import { Button } from '../Button';
import { ButtonRow } from '../ButtonRow';
import { Checkbox } from '../controls/Checkbox';
import { AlertBanner } from '../display/AlertBanner';
import { Heading } from '../Heading';
import { Text } from '../Text';
import { theme } from '../theme';
import { AppModal } from './AppModal';
import { DialogIcon, type DialogIconVariant, DISC_RADIUS } from './DialogIcon';
import { DialogNote } from './DialogNote';
import { useIsHeld } from './useIsHeld';

interface Props {
  visible: boolean;
  title?: string;
  contentText?: string;
  children?: ReactNode;
  iconName?: string;
  iconVariant?: DialogIconVariant;
  customIconStyle?: StyleProp<TextStyle>;
  badgeIcon?: string;
  /** "reversed" turns the badge upside down. */
  badgeVariant?: 'default' | 'reversed';
  /** A picture above the title. */
  customImage?: ReactNode;
  warningMessages?: string[];
  hasNote?: boolean;
  /** What the note is, where it is a certain one. */
  noteLabel?: string;
  initialNote?: string;
  /** With false, the main button waits for a note. */
  noteOptional?: boolean;
  primaryActionText?: string;
  primaryActionDisabled?: boolean;
  /** The confirmed action is under way: the dialog waits for it, though not for ever. */
  isBusy?: boolean;
  secondaryButtonText?: string;
  confirmAction?: (note: string) => void;
  /** The second button, a press outside, the back button and Escape. */
  onDismiss?: () => void;
  /** Given, whatever its value, it offers not to ask again. */
  skipModal?: unknown;
  /** Runs before `confirmAction`. */
  handleSkipModal?: (checked: boolean) => void;
}

/** The app's one dialog. Its owner shows and hides it; each showing starts afresh. */
export function Dialog(props: Props) {
  const textId = useId();
  return (
    <AppModal
      isVisible={props.visible}
      onBackdropPress={props.onDismiss}
      isBusy={props.isBusy}
      label={props.title}
      describedBy={props.contentText ? `${textId} ${textId}warnings` : undefined}
    >
      <Card {...props} textId={textId} />
    </AppModal>
  );
}

function Card({
  title,
  contentText,
  children,
  iconName,
  iconVariant,
  customIconStyle,
  badgeIcon,
  badgeVariant,
  customImage,
  warningMessages,
  hasNote = false,
  noteLabel,
  initialNote = '',
  noteOptional = true,
  primaryActionText,
  primaryActionDisabled = false,
  isBusy = false,
  secondaryButtonText,
  confirmAction,
  onDismiss,
  skipModal,
  handleSkipModal,
  textId,
}: Props & { textId: string }) {
  const { t } = useTranslation();
  const [note, setNote] = useState(initialNote);
  const [skip, setSkip] = useState(false);
  const fieldInView = useFieldInView();
  const isHeld = useIsHeld(isBusy);
  const confirm = () => {
    handleSkipModal?.(skip);
    confirmAction?.(note);
  };
  return (
    <View style={[styles.card, !!iconName && styles.withDisc]}>
      {!!iconName && (
        <View style={styles.disc}>
          <DialogIcon
            name={iconName}
            variant={iconVariant}
            iconStyle={customIconStyle}
            badge={badgeIcon}
            badgeReversed={badgeVariant === 'reversed'}
          />
        </View>
      )}
      {customImage}
      <ScrollView
        {...fieldInView}
        style={styles.body}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        {!!title && (
          <Heading size={18} style={styles.centered}>
            {title}
          </Heading>
        )}
        {!!contentText && (
          <Text id={textId} color={theme.colors.grey[700]} style={styles.centered}>
            {contentText}
          </Text>
        )}
        {children}
        {!!warningMessages && (
          <View id={`${textId}warnings`}>
            <AlertBanner style={styles.warnings}>
              {warningMessages.map((message) => (
                <Text key={message}>{message}</Text>
              ))}
            </AlertBanner>
          </View>
        )}
        {hasNote && (
          <DialogNote
            label={noteLabel}
            value={note}
            onChange={setNote}
            optional={noteOptional}
            // What stands above it comes first.
            startsHere={!children}
          />
        )}
      </ScrollView>
      {(primaryActionText || secondaryButtonText) && (
        <ButtonRow style={styles.buttons}>
          {!!secondaryButtonText && (
            <Button variant="outlined" disabled={isHeld} onPress={onDismiss}>
              {secondaryButtonText}
            </Button>
          )}
          {!!primaryActionText && (
            <Button
              color="primary"
              variant={secondaryButtonText ? 'contained' : 'outlined'}
              fullWidth={!!secondaryButtonText}
              loading={isBusy}
              disabled={primaryActionDisabled || (hasNote && !noteOptional && note === '')}
              onPress={confirm}
            >
              {primaryActionText}
            </Button>
          )}
        </ButtonRow>
      )}
      {skipModal !== undefined && (
        <Checkbox variant="light" checked={skip} onPress={() => setSkip(!skip)}>
          {t('event:detail.actionConfirmation.doNotAskAnymore')}
        </Checkbox>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    maxHeight: '85%',
    padding: 20,
    gap: 16,
    alignItems: 'center',
    borderRadius: 12,
    backgroundColor: theme.colors.white,
  },
  withDisc: { paddingTop: DISC_RADIUS + 12 },
  disc: { position: 'absolute', top: -DISC_RADIUS },
  body: { width: '100%', flexGrow: 0, flexShrink: 1 },
  content: { gap: 12 },
  centered: { textAlign: 'center' },
  warnings: { backgroundColor: theme.colors.error[50] },
  buttons: { width: '100%', justifyContent: 'center' },
});
