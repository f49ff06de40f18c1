import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { MaterialFileIcons } from '@/ui/files/MaterialFileIcons';
import { useFilePicker } from '@/ui/files/useFilePicker';
import { useOpenFile } from '@/ui/files/useOpenFile';
import { Form } from '@/ui/form/Form';
import { FormField } from '@/ui/form/FormField';
import { LabelledTextInput } from '@/ui/form/LabelledTextInput';
import { PasswordField } from '@/ui/form/PasswordField';
import { PasswordValidator } from '@/ui/form/PasswordValidator';
import { TextField } from '@/ui/form/TextField';
import { useForm } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { usernameValidator } from '@/ui/form/validators';
import { Icon } from '@/ui/Icon';
import { DialogsProvider } from '@/ui/overlay/DialogsProvider';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { Validators } from '@/model/organisation/validation/Validators';
import type { PickedFile } from '@/platform/filePicker';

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

function Account({ children }: { children: ReactNode }) {
  const { validatorsBuilder } = useForms();
  const [sent, setSent] = useState('');
  const form = useForm({
    initialValues: { userName: '', password: '', note: LONG },
    validate: (values) =>
      validatorsBuilder.validate(
        values,
        {
          userName: [Validators.required, usernameValidator],
          password: [Validators.required, Validators.passwordSOC2],
        },
        { customErrorMessages: { username: 'Une adresse électronique ou un numéro de téléphone' } },
      ),
    onSubmit: (values) => setSent(JSON.stringify(values)),
  });
  return (
    <Form onSubmit={form.submitForm}>
      <FormField form={form} name="userName">
        <LabelledTextInput
          textAffix="Adresse électronique ou numéro de téléphone"
          value={form.values.userName}
          onTextChange={(text) => form.setFieldValue('userName', text)}
          extraProps={{
            autoComplete: 'username',
            inputMode: 'email',
            onBlur: () => form.setFieldTouched('userName'),
          }}
        />
      </FormField>
      <PasswordField
        textAffix="Nouveau mot de passe"
        value={form.values.password}
        onTextChange={(text) => form.setFieldValue('password', text)}
        extraProps={{ autoComplete: 'new-password' }}
      />
      <PasswordValidator password={form.values.password} touched={form.refusals > 0} />
      <TextField
        textAffix="Note"
        multiline
        value={form.values.note}
        onTextChange={(text) => form.setFieldValue('note', text)}
        helperText={`${form.values.note.length}/500`}
        helperTextAlign="right"
      />
      {children}
      <Button color="primary" loading={form.isSubmitting} onPress={form.submitForm}>
        Enregistrer
      </Button>
      <Text>{sent}</Text>
    </Form>
  );
}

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
      <LabelledTextInput
        textAffix="Un libellé si long qu’il ne tient pas sur une seule ligne d’un petit téléphone"
        value="abc"
        error="Le champ doit contenir un numéro de téléphone valide, avec son indicatif régional."
      />
    </>
  );
}

function Files() {
  const { openFilePicker, openImageLibrary, openCamera } = useFilePicker();
  const { onOpenFile } = useOpenFile();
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
          onPress={() => void onOpenFile(file.uri)}
        >
          {file.name}
        </Button>
      )}
    </View>
  );
}
