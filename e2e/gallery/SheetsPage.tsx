/*
 * Shows bottom sheets, a form dialog, an action sheet, date and time pickers and switches on one
 * scrolling page. The two providers wrap the page because Editing and Acting get their dialogs and
 * action sheets from hooks. Each section decides for itself when its overlay is visible, except in
 * Acting, where the overlay is requested by a call. Results come back as tile labels or plain
 * text.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { DatePicker } from '@/ui/controls/DatePicker';
import { TileRow } from '@/ui/layout/TileRow';
import { ValueTile } from '@/ui/controls/ValueTile';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { useDialogsContext } from '@/http/DialogsContext';
import { TextField } from '@/ui/form/TextField';
import { ActionSheetProvider } from '@/ui/overlay/ActionSheetProvider';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { BottomSheetActions } from '@/ui/overlay/BottomSheetActions';
import { ChoiceSheet } from '@/ui/overlay/ChoiceSheet';
import { DialogsProvider } from '@/ui/overlay/DialogsProvider';
import { FormDialog, FormDialogActions, FormDialogContent } from '@/ui/overlay/FormDialog';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { LONG } from './LONG';

/**
 * Sixty entries make the list long enough to scroll and search. The index starts at 0, so teams[0]
 * ends in 1 and the last one in 60. The names must differ, because Choosing finds the marked
 * option by comparing text.
 */
const teams = Array.from({ length: 60 }, (_, at) => `Équipe de soins ${at + 1}`);

export const SheetsPage = () => (
  <DialogsProvider>
    <ActionSheetProvider>
      <Screen scroll style={{ padding: 16, gap: 12 }}>
        <Choosing />
        <Editing />
        <Acting />
        <Dates />
        <Switches />
      </Screen>
    </ActionSheetProvider>
  </DialogsProvider>
);

/**
 * The options are plain strings, so label returns the option itself. setTeam only stores the
 * choice; visibility changes through onDismiss.
 */
function Choosing() {
  const [open, setOpen] = useState(false);
  // Starts on the second entry, "Équipe de soins 2", so an option is already marked when the sheet
  // first opens.
  const [team, setTeam] = useState(teams[1]);
  return (
    <View>
      <ValueTile arrow="down" title="Équipe" label={team} onPress={() => setOpen(true)} />
      <ChoiceSheet
        visible={open}
        title="Choisir une équipe"
        options={teams}
        label={(option) => option}
        isMarked={(option) => option === team}
        searchable
        onChoose={setTeam}
        onDismiss={() => setOpen(false)}
      />
    </View>
  );
}

/**
 * The form dialog is opened from within the bottom sheet and has its own flag, so closing it
 * leaves the sheet open underneath. Saving in the dialog first raises an alert, whose callback
 * then closes the dialog.
 */
function Editing() {
  const { alert, confirm } = useDialogsContext();
  const [open, setOpen] = useState(false);
  const [form, setForm] = useState(false);
  // Shared by the sheet's note field, the dialog's minutes field and the alert message, so text
  // typed in one shows up in the others. It also decides whether dismissing the sheet asks first.
  const [note, setNote] = useState('');
  const [closings, setClosings] = useState(0);
  // Counts each closing of the sheet, so a dismissal that ran twice would show. With a note,
  // onDismiss reaches this only through the confirmation, and a refusal leaves both the sheet and
  // the count alone. The cancel button calls it directly, without a question.
  const close = () => {
    setOpen(false);
    setClosings(closings + 1);
  };
  return (
    <View style={{ gap: 8 }}>
      <Button onPress={() => setOpen(true)}>Edit sheet</Button>
      <Text>Closings: {closings}</Text>
      <BottomSheet
        visible={open}
        title="Modifier la note de l’employé"
        onDismiss={note ? () => confirm(close, { title: 'Abandonner la note ?' }) : close}
      >
        <TextField textAffix="Note" value={note} onTextChange={setNote} multiline />
        <Text>{LONG}</Text>
        <BottomSheetActions>
          <Button variant="text" color="primary" fullWidth={false} onPress={close}>
            Annuler
          </Button>
          <Button color="primary" fullWidth={false} onPress={() => setForm(true)}>
            Continuer
          </Button>
        </BottomSheetActions>
      </BottomSheet>
      <FormDialog
        isVisible={form}
        title="Durée de la pause non payée"
        icon="material-community/clock-outline"
        onBackdropPress={() => setForm(false)}
      >
        <FormDialogContent>
          <TextField textAffix="Minutes" value={note} onTextChange={setNote} />
          {Array.from({ length: 20 }, (_, at) => (
            <Text key={at}>{LONG}</Text>
          ))}
        </FormDialogContent>
        <FormDialogActions>
          <Button variant="outlined" onPress={() => setForm(false)}>
            Annuler
          </Button>
          <Button color="primary" onPress={() => alert(() => setForm(false), { message: note })}>
            Enregistrer
          </Button>
        </FormDialogActions>
      </FormDialog>
    </View>
  );
}

/**
 * The action sheet is described by its options alone. The cancel option has no handler, so
 * choosing it leaves the text unchanged.
 */
function Acting() {
  const { showActionSheet } = useActionSheet();
  const { confirm } = useDialogsContext();
  const [done, setDone] = useState('nothing');
  return (
    <View style={{ gap: 8 }}>
      <Button
        onPress={() =>
          showActionSheet({
            title: 'Demande de congé',
            options: [
              { text: 'Modifier', handler: () => setDone('edited') },
              {
                text: 'Supprimer la demande de congé',
                deleteOption: true,
                // Deleting takes a second step: the text becomes "deleted" only when the
                // confirmation is accepted, while editing takes effect at once.
                handler: () => confirm(() => setDone('deleted')),
              },
              { text: 'Annuler', cancelOption: true },
            ],
          })
        }
      >
        Actions
      </Button>
      <Text>Done: {done}</Text>
    </View>
  );
}

/**
 * One DatePicker serves both tiles and works on a single Date, so the day and the time are two
 * views of the same value.
 */
function Dates() {
  // Undefined means closed; otherwise it says which tile opened the picker.
  const [mode, setMode] = useState<'date' | 'time'>();
  // Remembers the last mode after the picker has closed. Without it, clearing mode would also
  // change what the picker displays while it is still going away.
  const [shown, setShown] = useState<'date' | 'time'>('date');
  // Months count from 0 in a JavaScript Date, so this is 12 May 2024 at 09:30. The time tile cuts
  // the first five characters from the time string, which gives "09:30". The minimum date follows
  // the same rule and is 10 May at 08:00.
  const [date, setDate] = useState(new Date(2024, 4, 12, 9, 30));
  // Sets both states together, so the picker appears in the right mode from its first visible
  // render.
  const open = (next: 'date' | 'time') => {
    setMode(next);
    setShown(next);
  };
  return (
    <TileRow>
      <ValueTile title="Date" label={date.toDateString()} onPress={() => open('date')} />
      <ValueTile
        title="Heure"
        label={date.toTimeString().slice(0, 5)}
        onPress={() => open('time')}
      />
      <ValueTile title="Pause" label="30m" disabled />
      <DatePicker
        isVisible={!!mode}
        mode={shown}
        date={date}
        minimumDate={new Date(2024, 4, 10, 8)}
        onConfirm={(chosen) => {
          // Clearing the mode hides the picker, and the chosen date then feeds both tiles.
          // Cancelling does only the first part, so the earlier date stays.
          setMode(undefined);
          setDate(chosen);
        }}
        onCancel={() => setMode(undefined)}
      />
    </TileRow>
  );
}

/**
 * Both switches read the same flag, the disabled one inverted: when the first is off, the second
 * shows on. The long text in the label, description and tooltip shows how the row copes with
 * wrapping.
 */
function Switches() {
  const [on, setOn] = useState(false);
  return (
    <View>
      <ValueTile arrow="down" title="Désactivé" label={LONG} disabled />
      <SwitchRow
        value={on}
        onValueChange={setOn}
        label="Attribuer automatiquement le quart de travail"
        description={LONG}
        toolTip={LONG}
      />
      <SwitchRow value={!on} onValueChange={setOn} disabled label="Désactivé" />
    </View>
  );
}
