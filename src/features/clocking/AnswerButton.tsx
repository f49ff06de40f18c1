import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/ui/Button';

/** An answer that a hand in gloves can give. */
export const AnswerButton = (props: ComponentProps<typeof Button>) => (
  <Button variant="outlined" size="medium" {...props} style={styles.answer} />
);

const styles = StyleSheet.create({ answer: { minHeight: 60, borderRadius: 12 } });
