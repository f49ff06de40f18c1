import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { announce } from '@/platform/announce';
import { TextField } from '@/ui/form/TextField';
import { Text } from '@/ui/Text';
import { AnswerButton } from '../AnswerButton';

interface Props {
  title: string;
  onSubmit: (reason: string) => void;
}

/** Asks for the person's own words. */
export function ClockingReasonForm({ title, onSubmit }: Props) {
  const { t } = useTranslation();
  const [reason, setReason] = useState('');
  useEffect(() => announce(title), [title]);
  return (
    <View style={styles.form}>
      <Text size={16} weight="semiBold">
        {title}
      </Text>
      <TextField
        multiline
        textAffix={t('fields.reason')}
        value={reason}
        onTextChange={setReason}
        extraProps={{ autoFocus: true }}
      />
      <AnswerButton
        variant="contained"
        color="primary"
        disabled={!reason}
        onPress={() => onSubmit(reason)}
      >
        {t('submit')}
      </AnswerButton>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
