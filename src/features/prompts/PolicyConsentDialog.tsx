import { useWindowDimensions } from 'react-native';
import type { Policy } from '@/model/account/systemEndpoints';
import { useTranslation } from '@/i18n/useTranslation';
import { Validators } from '@/model/validation/Validators';
import { Button } from '@/ui/Button';
import { FormField } from '@/ui/form/FormField';
import { useForm, useFormState } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { Dialog } from '@/ui/overlay/Dialog';
import { PolicyCheckbox } from './PolicyCheckbox';
import { TermsPicture } from './TermsPicture';
import { usePoliciesToConsent } from './usePoliciesToConsent';
import { useTurn } from './useTurn';

/** Stands before everything until the person has accepted what the service asks for. */
export function PolicyConsentDialog() {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { policiesToConsent, isPending, consentPolicies, isConsenting } = usePoliciesToConsent();
  const isAsking = policiesToConsent.length > 0;
  // Nothing else shows before it is known whether this has to.
  const isItsTurn = useTurn(isPending || isAsking);
  return (
    <Dialog
      visible={isItsTurn && isAsking}
      customImage={<TermsPicture size={Math.min(230, height / 4)} />}
      title={t('updateTerms.title')}
      contentText={t('updateTerms.description')}
    >
      <ConsentForm
        key={policiesToConsent.map(({ _id }) => _id).join()}
        policies={policiesToConsent}
        isConsenting={isConsenting}
        onConsent={consentPolicies}
      />
    </Dialog>
  );
}

interface Props {
  policies: Policy[];
  isConsenting: boolean;
  onConsent: (policyIds: string[]) => Promise<unknown>;
}

function ConsentForm({ policies, isConsenting, onConsent }: Props) {
  const { t } = useTranslation();
  const { validatorsBuilder } = useForms();
  const ids = policies.map(({ _id }) => _id);
  const fieldsOf = <Value,>(value: Value) => Object.fromEntries(ids.map((id) => [id, value]));

  const form = useForm({
    initialValues: { policies: fieldsOf<boolean>(false) },
    validate: (values) =>
      validatorsBuilder.validate(values, { policies: fieldsOf([Validators.requiredTrue]) }),
    onSubmit: () => onConsent(ids),
  });
  const { dirty, isValid } = useFormState(form);
  return (
    <>
      {policies.map(({ _id, type, urls }) => (
        <FormField key={_id} form={form} name={`policies.${_id}`}>
          <PolicyCheckbox type={type} urls={urls} />
        </FormField>
      ))}
      <Button
        color="primary"
        loading={isConsenting}
        disabled={!dirty || !isValid}
        onPress={form.submitForm}
      >
        {t('login:buttonContinue')}
      </Button>
    </>
  );
}
