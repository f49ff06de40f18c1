import { type PropsWithChildren, useRef, useState } from 'react';
import {
  type DialogOptions,
  type Dialogs,
  DialogsContext,
  type DialogVariant,
} from '@/http/DialogsContext';
import { useTranslation } from '@/i18n/useTranslation';
import { Dialog } from './Dialog';
import { useWithdrawal } from './withdrawQuestions';

type Question = {
  /** Another question of the same kind gets a dialog of its own, with an empty note. */
  id: number;
  open: boolean;
  action?: (note: string) => void;
  options: DialogOptions;
};

const kinds = ['alert', 'confirm', 'prompt'] as const;

const variantIcons: Record<DialogVariant, string> = {
  success: 'material-community/check',
  info: 'material-community/information-outline',
  warning: 'material-community/information-outline',
  error: 'material-community/alert',
};

/** Draws what any screen asks through `useDialogsContext`: at most one dialog of each kind. */
export function DialogsProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const [questions, setQuestions] = useState<Partial<Record<keyof Dialogs, Question>>>({});

  const lastId = useRef(0);
  const close = (kind: keyof Dialogs, id: number) =>
    setQuestions((current) =>
      current[kind]?.id === id
        ? { ...current, [kind]: { ...current[kind], open: false } }
        : current,
    );
  const ask =
    (kind: keyof Dialogs) =>
    (action?: (note: string) => void, options: DialogOptions = {}) => {
      lastId.current += 1;
      const id = lastId.current;
      setQuestions((current) => ({ ...current, [kind]: { id, open: true, action, options } }));
      return () => close(kind, id);
    };
  // An alert says what has happened, wherever one is by now.
  useWithdrawal(() => setQuestions(({ alert }) => ({ alert })));
  const dialogs: Dialogs = { alert: ask('alert'), confirm: ask('confirm'), prompt: ask('prompt') };

  return (
    <DialogsContext value={dialogs}>
      {children}
      {kinds.map((kind) => {
        const question = questions[kind];
        if (!question) return null;
        const { id, open, action, options } = question;
        const { title, message, variant, iconName, okLabel, cancelLabel } = options;
        return (
          <Dialog
            key={`${kind} ${id}`}
            visible={open}
            title={title ?? t('alert')}
            contentText={message}
            iconVariant={variant}
            iconName={variant && (iconName ?? variantIcons[variant])}
            primaryActionText={okLabel ?? t('ok').toUpperCase()}
            secondaryButtonText={kind === 'alert' ? undefined : (cancelLabel ?? t('cancel'))}
            hasNote={kind === 'prompt'}
            confirmAction={(note) => {
              // Closed first: the action may ask the next question of the same kind.
              close(kind, id);
              action?.(note);
            }}
            onDismiss={() => close(kind, id)}
          />
        );
      })}
    </DialogsContext>
  );
}
