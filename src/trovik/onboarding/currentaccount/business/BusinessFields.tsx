/*
 * Draws the inputs of the business profile for both the step and its edit. The inputs share the
 * one form in `business`, and its current values decide which extra fields and warnings appear.
 * Choices with consequences go through handlers: a new nature or source drops the text typed for
 * "others", and a new turnover goes to `business.chooseTurnover`, which empties the income and
 * narrows the list. The step passes the optional props; the edit leaves them out.
 */
import {FormDetail} from '@/trovik/onboarding/common/form/FormField';
import {useValue} from '@/trovik/onboarding/common/form/form';
import {ListField, TextField} from '../common/details/fields';
import {Warning} from '../common/details/Warning';
import {Cont} from '../common/tables/Cont';
import {isHighRisk, type ListName} from './businessRules';
import type {BusinessForm} from './useBusinessForm';

/**
 * The key is the text of the choice. An occupation without an entry gives undefined, and so no
 * warning.
 */
const occupationWarnings: Partial<Record<string, string>> = {
  [Cont.agriculture]: Cont.agricultureWarningMsg,
  [Cont.retired]: Cont.retiredWarningMsg,
};

interface Props {
  business: BusinessForm;
  /** Shows warnings about some natures of business and occupations. */
  warns?: boolean;
  /**
   * Shows the nature as text instead of a list, for when only one was found.
   */
  isNatureLocked?: boolean;
  /**
   * Called after the form has the new nature, so that the step can warn about it afresh.
   */
  onNatureChosen?: () => void;
}

export function BusinessFields({business, warns, isNatureLocked, onNatureChosen}: Props) {
  const {form, lists} = business;
  // The e-mail can't be typed here: it is shown if the form was given one, and otherwise left out.
  const hasEmail = !!useValue(form, 'emailId');
  const nature = useValue(form, 'natureOfBusiness');
  const turnover = useValue(form, 'annualTurnover');
  const occupation = useValue(form, 'occupation');
  const source = useValue(form, 'sourceOfFunds');
  // `name` is both the field in the form and the key of its choices, so the two have to stay the
  // same word.
  const list = (name: ListName, label: string) => ({form, name, label, choices: lists[name], required: true});

  function chooseNature(natureOfBusiness: string) {
    // Without this, text typed for "others" would turn up again if the customer came back to that
    // choice.
    form.correct({natureOfBusiness, ...(natureOfBusiness !== Cont.others && {otherNature: ''})});
    onNatureChosen?.();
  }
  const chooseSource = (sourceOfFunds: string) =>
    form.correct({sourceOfFunds, ...(sourceOfFunds !== Cont.others && {otherSource: ''})});

  return (
    <>
      {business.isSoleProp ? (
        <FormDetail form={form} name="firmName" label={Cont.BUSINESS_FIRM_NAME} />
      ) : (
        <TextField
          form={form}
          name="firmName"
          label={Cont.BUSINESS_FIRM_NAME}
          required
          maxLength={business.firmNameLength}
        />
      )}
      {hasEmail && <FormDetail form={form} name="emailId" label={Cont.ENT_EMAIL_ID} />}
      <ListField
        {...list('natureOfBusiness', Cont.NATURE_OF_BUSINESS)}
        readOnly={isNatureLocked}
        onChange={chooseNature}
      />
      <Warning text={warns && isHighRisk(nature) && Cont.warningMsg} />
      {nature === Cont.others && (
        <TextField form={form} name="otherNature" label={Cont.NATURE_OF_BUSINESS} maxLength={25} />
      )}
      <ListField
        {...list('annualTurnover', Cont.ANNUAL_TURNOVER)}
        readOnly={lists.annualTurnover.length === 1}
        onChange={business.chooseTurnover}
      />
      <ListField {...list('annualIncome', Cont.ANNUAL_INCOME)} disabled={!turnover} />
      <ListField {...list('netWorth', Cont.NET_WORTH)} />
      <ListField {...list('occupation', Cont.OCCUPATION)} />
      <Warning text={warns && occupationWarnings[occupation]} />
      <ListField {...list('sourceOfFunds', Cont.SOURCE_OF_FUNDS)} onChange={chooseSource} />
      {source === Cont.others && (
        <TextField form={form} name="otherSource" label={Cont.SOURCE_OF_FUNDS} maxLength={25} />
      )}
      <ListField {...list('transactionType', Cont.TRANSACTION_TYPE)} />
      <ListField {...list('expectedCreditAndDebit', Cont.EXPT_CR_DR_IN_ACC)} />
      <TextField
        form={form}
        name="yearsInBusiness"
        label={Cont.NO_YEARS_IN_BUSINESS}
        required
        maxLength={2}
        keyboardType="number-pad"
      />
      <ListField {...list('officeOwnership', Cont.OFFICE_OWNERSHIP)} />
    </>
  );
}
