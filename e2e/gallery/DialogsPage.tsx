/*
 * Shows dialogs, checkboxes, banners and a loading overlay on one scrolling page filled with
 * sample content. DialogsProvider wraps the whole page because Asked and Owned take alert, confirm
 * and prompt from useDialogsContext and have to render beneath it. Each section holds its own
 * state and shares none with its siblings. Asked, Owned and Banners also print their state as
 * text, so the effect of a press can be read on the page.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDialogsContext } from '@/http/DialogsContext';
import { Button } from '@/ui/Button';
import { Checkbox } from '@/ui/controls/Checkbox';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { VersionFooter } from '@/ui/display/VersionFooter';
import { Dialog } from '@/ui/overlay/Dialog';
import { DialogsProvider } from '@/ui/overlay/DialogsProvider';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { LONG } from './LONG';

export function DialogsPage() {
  return (
    <DialogsProvider>
      <Screen scroll style={{ padding: 16, gap: 12 }}>
        <Asked />
        <Owned />
        <Checks />
        <Banners />
        <View style={{ height: 100 }}>
          <Text>{LONG}</Text>
          <LoadingOverlay />
        </View>
        <VersionFooter />
      </Screen>
    </DialogsProvider>
  );
}

/**
 * Each callback handed to confirm or prompt writes to the one answer state, so the text shows the
 * latest reply. A prompt reply is put in quotes: the note abc reads as "abc".
 */
function Asked() {
  const { alert, confirm, prompt } = useDialogsContext();
  const [answer, setAnswer] = useState('none');
  return (
    <View style={{ gap: 8 }}>
      <Text>Answer: {answer}</Text>
      <Button onPress={() => alert()}>Plain alert</Button>
      <Button
        onPress={() =>
          confirm(
            () => {
              // The first answer is stored before the second question is asked, so turning down
              // the second leaves "confirmed" on the page, while accepting it overwrites that with
              // "confirmed twice".
              setAnswer('confirmed');
              confirm(() => setAnswer('confirmed twice'), { title: 'Second question' });
            },
            { title: 'Envoyer la demande de remplacement ?', message: LONG, variant: 'warning' },
          )
        }
      >
        Two questions
      </Button>
      <Button
        onPress={() =>
          prompt((note) => setAnswer(`"${note}"`), {
            title: 'Refuser la demande',
            message: LONG,
            variant: 'error',
            okLabel: 'Refuser la demande',
          })
        }
      >
        Prompt
      </Button>
    </View>
  );
}

/**
 * The Dialog is controlled from here: it stays open until setVisible(false) runs. Confirming does
 * not close it directly but raises an alert with the note as its message, and the callback given
 * to that alert hides the dialog.
 */
function Owned() {
  const { alert } = useDialogsContext();
  const [visible, setVisible] = useState(false);
  // Written by handleSkipModal alone: a skip of true appears as "skip true". Confirming and
  // dismissing leave it as it was.
  const [answer, setAnswer] = useState('');
  return (
    <View>
      <Button onPress={() => setVisible(true)}>Full dialog</Button>
      <Text>{answer}</Text>
      <Dialog
        visible={visible}
        iconName="material-community/swap-horizontal"
        iconVariant="recruitment"
        badgeIcon="material-community/star"
        title="Échanger le quart de nuit du vendredi contre celui de samedi"
        contentText={LONG}
        warningMessages={['Temps supplémentaire possible', 'Repos insuffisant entre deux quarts']}
        hasNote
        noteOptional={false}
        primaryActionText="Demander l’échange"
        secondaryButtonText="Annuler"
        skipModal={false}
        handleSkipModal={(skip) => setAnswer(`skip ${skip}`)}
        confirmAction={(note) => alert(() => setVisible(false), { message: note })}
        onDismiss={() => setVisible(false)}
      >
        <Text>Contenu libre</Text>
      </Dialog>
    </View>
  );
}

/**
 * One flag drives the three variants, so toggling through one changes them all together. The last
 * checkbox has a fixed checked value and doesn't follow the flag.
 */
function Checks() {
  const [checked, setChecked] = useState(false);
  const toggle = () => setChecked(!checked);
  return (
    <View>
      {(['default', 'small', 'light'] as const).map((variant) => (
        <Checkbox key={variant} variant={variant} checked={checked} onPress={toggle}>
          {`${variant}: ${LONG}`}
        </Checkbox>
      ))}
      <Checkbox disabled checked onPress={toggle}>
        Disabled
      </Checkbox>
    </View>
  );
}

/**
 * The nested maps give 3 variants times 4 severities, so 12 banners, and joining both names, as in
 * "fillederror", keeps the keys distinct. The three banners after them share press, so the counter
 * adds up their presses.
 */
function Banners() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <View style={{ gap: 8 }}>
      <Text>Presses: {presses}</Text>
      {(['filled', 'standard', 'outlined'] as const).map((variant) =>
        (['error', 'warning', 'info', 'success'] as const).map((severity) => (
          <AlertBanner key={variant + severity} variant={variant} severity={severity}>
            <Text>{`${variant} ${severity}`}</Text>
          </AlertBanner>
        )),
      )}
      <AlertBanner onActionPress={press} actionText="Voir">
        <Text>{LONG}</Text>
      </AlertBanner>
      <AlertBanner onActionPress={press}>
        <Text>Pressable</Text>
      </AlertBanner>
      <AlertBanner actions={[{ text: 'Réessayer', onPress: press }]} icon="">
        <Text>{LONG}</Text>
      </AlertBanner>
    </View>
  );
}
