/*
 * Shows the premiums of a shift as chips and opens a sheet in which they can be ticked. The chips
 * and the ticks both come from the premiums value of the form, and a choice in the sheet is
 * written straight back to it. The only state kept here is whether the sheet is open.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import { usePermissions } from '@/session/company/usePermissions';
import { ChipsField } from '@/ui/controls/ChipsField';
import { isSameValue } from '@/ui/form/isSameValue';
import { useFormValue } from '@/ui/form/useForm';
import { FormRow } from '@/ui/layout/FormRow';
import { Chip } from '@/ui/people/Chip';
import { TickSheet } from '@/ui/selection/TickSheet';
import type { EventForm } from '../values/EventManageFormValues';

interface Props {
  form: EventForm;
  /**
   * With an empty list the field is disabled and says that there are no premiums, even if the
   * shift has some.
   */
  premiumOptions: readonly EventPremium[];
  disabled: boolean;
}

/** Those made for one shift alone have no id. */
const isSame = (a: EventPremium, b: EventPremium) =>
  a._id || b._id ? a._id === b._id : isSameValue(a, b);

/** What is paid beyond the hours. */
export function PremiumsField({ form, premiumOptions, disabled }: Props) {
  const { t } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  const premiums = useFormValue(form, 'premiums');
  const teamId = useFormValue(form, 'teamId');
  // Asked for the team chosen in the form. Without a team the last argument is undefined and not a
  // list holding an undefined id. The answer matters for locked premiums only: the others can be
  // ticked without this right.
  const canEditFinance = usePermissions().getHasPermission(
    PermissionCode.EDIT_FINANCE,
    ResourceTypeCode.EVENT,
    undefined,
    teamId ? [teamId] : undefined,
  );
  const nameOf = ({ names }: EventPremium) => getLocalizedValue(names);
  // The index serves as key because a premium made for one shift has no id to use.
  const chips = premiums.length
    ? premiums.map((premium, index) => <Chip key={index}>{nameOf(premium)}</Chip>)
    : t('placeholders.premium');
  return (
    <FormRow icon="custom/premium" iconMarginEnd>
      <ChipsField
        title={t('fields.premiums')}
        chips={premiumOptions.length ? chips : t('event:premiums.empty_premiums')}
        disabled={disabled || !premiumOptions.length}
        onPress={() => setIsOpen(true)}
      />
      <TickSheet
        visible={isOpen}
        title={t('event:detail.premium')}
        options={premiumOptions}
        label={nameOf}
        selected={premiums}
        isSame={isSame}
        isDisabled={({ locked }) => !!locked && !canEditFinance}
        valueChanged={(chosen) => form.setFieldValue('premiums', chosen)}
        onDismiss={() => setIsOpen(false)}
      />
    </FormRow>
  );
}
