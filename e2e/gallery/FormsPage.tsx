/*
 * Exercises the form components on one page: file pickers, a validated account form and a set of
 * text fields in fixed states. Account creates the form object, and each FormField binds one named
 * value of it to the control inside, which is why most controls there carry no value or handler of
 * their own. Note and Day reach the same binding through useField. Submitting prints the accepted
 * values as JSON below the buttons.
 */
import { DateTime } from 'luxon';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { Checkbox } from '@/ui/controls/Checkbox';
import { DatePicker } from '@/ui/controls/DatePicker';
import { RadioOption } from '@/ui/controls/RadioOption';
import { ValueTile } from '@/ui/controls/ValueTile';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { MaterialFileIcons } from '@/ui/files/MaterialFileIcons';
import { useFilePicker } from '@/ui/files/useFilePicker';
import { useField } from '@/ui/form/FieldContext';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { LabelledTextInput } from '@/ui/form/LabelledTextInput';
import { PasswordField } from '@/ui/form/PasswordField';
import { PasswordValidator } from '@/ui/form/PasswordValidator';
import { TextField } from '@/ui/form/TextField';
import { useForm, useFormState, useFormValue } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { usernameValidator } from '@/ui/form/validators';
import { Icon } from '@/ui/Icon';
import { DialogsProvider } from '@/ui/overlay/DialogsProvider';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { Validators } from '@/model/validation/Validators';
import type { PickedFile } from '@/platform/filePicker';
import { openFile } from '@/platform/openFile';

/**
 * Separate from the constant of the same name that other gallery pages import. It is the starting
 * note, and its 87 characters make the counter in Note begin at "87/500".
 */
const LONG =
  'Une note assez longue pour passer sur plusieurs lignes, car elle raconte toute la nuit.';

export function FormsPage() {
  return (
    <DialogsProvider>
      <Screen scroll style={{ padding: 16, gap: 12 }}>
        <Files />
        <Account>
          <States />
        </Account>
      </Screen>
    </DialogsProvider>
  );
}

/**
 * The children are rendered inside the Form but outside any FormField, so the fields that States
 * passes in are not bound to a form value.
 */
function Account({ children }: { children: ReactNode }) {
  const { validatorsBuilder } = useForms();
  const [sent, setSent] = useState('');
  // The initial values also fix the types of the form, which is why until needs its cast: a bare
  // undefined would not tell that a DateTime can go there. Since days starts as 'some', one of the
  // two radio options is already chosen when the recurring part first appears.
  const form = useForm({
    initialValues: {
      userName: '',
      password: '',
      note: LONG,
      isRecurring: false,
      days: 'some',
      until: undefined as DateTime | undefined,
      hasAgreed: false,
    },
    // The rules are rebuilt from the current values on each call, so one field can depend on
    // another. With isRecurring false, until gets an empty rule list; if it were still required,
    // the form would be refused over a field that isn't on the page. The custom message is looked
    // up under the key username, which names the error and not the userName field.
    validate: (values) =>
      validatorsBuilder.validate(
        values,
        {
          userName: [Validators.required, usernameValidator],
          until: values.isRecurring ? [Validators.required] : [],
          hasAgreed: [Validators.requiredTrue],
        },
        { customErrorMessages: { username: 'Une adresse électronique ou un numéro de téléphone' } },
      ),
    // JSON.stringify leaves out undefined properties, so until is missing from the printed text
    // when no day was picked. A chosen day appears as an ISO string, through Luxon's toJSON.
    onSubmit: (values) => setSent(JSON.stringify(values)),
  });
  // refusals counts as touched for PasswordValidator once it is above 0. dirty keeps the reset
  // button disabled while there is nothing to reset.
  const { isSubmitting, dirty, refusals } = useFormState(form);
  // Read as a live value because it decides whether days and until are mounted at all.
  const isRecurring = useFormValue(form, 'isRecurring');
  return (
    <Form onSubmit={form.submitForm}>
      <FormField form={form} name="userName">
        <LabelledTextInput
          textAffix="Adresse électronique ou numéro de téléphone"
          extraProps={{ autoComplete: 'username', inputMode: 'email' }}
        />
      </FormField>
      <FormField form={form} name="password">
        <PasswordField
          textAffix="Nouveau mot de passe"
          extraProps={{ autoComplete: 'new-password' }}
        />
        <PasswordValidator touched={refusals > 0} />
      </FormField>
      <FormField form={form} name="note">
        <Note />
      </FormField>
      <FormField form={form} name="isRecurring">
        <SwitchRow label="Se répète" description="Chaque semaine, aux mêmes heures" />
      </FormField>
      {isRecurring && (
        <>
          <FormField form={form} name="days">
            <RadioOption value="all">Tous les jours</RadioOption>
            <RadioOption value="some">Certains jours</RadioOption>
          </FormField>
          <FormField form={form} name="until">
            <Day title="Jusqu’au" />
          </FormField>
        </>
      )}
      <FormField form={form} name="hasAgreed">
        <Checkbox>J’ai lu les conditions</Checkbox>
      </FormField>
      {children}
      <Button color="primary" loading={isSubmitting} onPress={form.submitForm}>
        Enregistrer
      </Button>
      <Button variant="outlined" disabled={!dirty} onPress={form.resetForm}>
        Recommencer
      </Button>
      <Text>{sent}</Text>
    </Form>
  );
}

/**
 * useField takes no name, so the value read here is that of the FormField around it. The empty
 * default lets the counter take a length while the value is undefined.
 */
function Note() {
  const { value = '' } = useField<string>();
  return (
    <TextField
      textAffix="Note"
      multiline
      helperText={`${value.length}/500`}
      helperTextAlign="right"
    />
  );
}

/**
 * Translates between two date types: the form holds a Luxon DateTime, while DatePicker takes and
 * returns a plain Date. The optional calls let both the tile label and the picker date stay
 * undefined until a day is chosen.
 */
function Day({ title }: { title: string }) {
  const { value, onSelect } = useField<DateTime>();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ValueTile
        arrow="down"
        title={title}
        label={value?.toLocaleString(DateTime.DATE_FULL)}
        onPress={() => setIsOpen(true)}
      />
      <DatePicker
        isVisible={isOpen}
        date={value?.toJSDate()}
        onConfirm={(date) => {
          // Confirming closes the picker and stores the day, whereas cancelling only closes it, so
          // the earlier value survives. The conversion back matters because the tile formats the
          // value with a Luxon preset.
          setIsOpen(false);
          onSelect(DateTime.fromJSDate(date));
        }}
        onCancel={() => setIsOpen(false)}
      />
    </>
  );
}

/**
 * Only the field without a label keeps what is typed, through text. The others have literal values
 * and no change handler, which holds them in the state they are meant to show: empty, not
 * editable, with adornments, or with an error.
 */
function States() {
  const [text, setText] = useState('');
  return (
    <>
      <LabelledTextInput textAffix="Note" multiline placeholder="Facultatif" value="" />
      <TextField placeholder="Sans libellé" value={text} onTextChange={setText} />
      <TextField textAffix="Désactivé" value={LONG} extraProps={{ editable: false }} />
      <TextField
        textAffix="Salaire"
        value="18"
        startAdornment={<Icon name="material-community/currency-usd" />}
        endAdornment={<Text>$/h</Text>}
      />
      <TextField
        textAffix="Un libellé si long qu’il ne tient pas sur une seule ligne d’un petit téléphone"
        value="abc"
        error
        helperText="Le champ doit contenir un numéro de téléphone valide, avec son indicatif régional."
      />
    </>
  );
}

/**
 * The three pickers share setFile, so a new pick replaces the one before it, whatever its source.
 * Only the document picker is given a size limit. The last button exists once a file has been
 * picked; it takes its icon from the file type and opens the file by its uri.
 */
function Files() {
  const { openFilePicker, openImageLibrary, openCamera } = useFilePicker();
  const [file, setFile] = useState<PickedFile>();
  return (
    <View style={{ gap: 8 }}>
      <Button onPress={() => void openFilePicker(setFile, { maxSize: 1 })}>Fichier de 1 Mo</Button>
      <Button onPress={() => void openImageLibrary(setFile)}>Photo ou vidéo</Button>
      <Button onPress={() => void openCamera(setFile)}>Appareil photo</Button>
      {file && (
        <Button
          variant="outlined"
          icon={MaterialFileIcons[file.type]}
          onPress={() => void openFile(file.uri)}
        >
          {file.name}
        </Button>
      )}
    </View>
  );
}
