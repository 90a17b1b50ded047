import {Fragment, type ReactNode} from 'react';
import {useCell} from '@/shared/cell';
import {Button} from '@/shared/ui/Button';
import {Column} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {texts} from '../texts';
import type {Form} from './createForm';
import type {FormPayload} from './createPayload';
import {DynamicButton} from './DynamicButton';
import {EditFieldComponent} from './EditFieldComponent';
import {billsOf, FieldType, isShown, textOf} from './FieldDescriptor';
import {activeFields, type FormField} from './formState';
import {FieldLabelValue, FieldMultipleLabelValue} from './labelRows';
import {SearchContainerComponent} from './SearchContainerComponent';

/** What a screen gives the form, in both editions. */
export interface FormProps {
  form: Form;
  /** Called when the button is pressed, before anything is checked. */
  mayProceed?: () => boolean;
  handlePayload: (payload: FormPayload) => void;
  /** Called by a press on the amount, if there are several bills. */
  onOpenDialog?: () => void;
  /** Called by "Other Amount", which is shown if the biller takes a part of the bill. */
  showPartialPayView?: () => void;
}

interface Props extends FormProps {
  aboveButton?: ReactNode;
  belowButton: ReactNode;
  /** The merchant's own number. A hint warns if it is entered as the customer's. */
  customerId?: string;
  /** If a dropdown has this biller, it offers no other. */
  mspBillerId?: string;
}

/** Renders the active fields of a form. */
export function FormBuilderComponent(props: Props) {
  const {form, mayProceed, handlePayload, onOpenDialog, showPartialPayView} = props;
  const state = useCell(form.state);
  const active = activeFields(state);
  const shown = active.filter(isShown);
  const buttons = shown.filter(field => field.type === FieldType.button);
  const isBillerPartialPay = active.some(field => field.apiKey === 'isPartial' && field.value === '1');

  function buttonClicked() {
    if (mayProceed && !mayProceed()) return;
    const payload = form.submit();
    if (payload) handlePayload(payload);
  }

  function widgetOf(field: FormField) {
    const {label, valuePrefix} = field;
    switch (field.type) {
      case FieldType.dropDown:
        return <SearchContainerComponent form={form} field={field} mspBillerId={props.mspBillerId} />;
      case FieldType.alphaNumeric:
      case FieldType.numeric:
        return <EditFieldComponent form={form} field={field} customerId={props.customerId} />;
      case FieldType.leftRight: {
        const prefix = valuePrefix ? form.rules.prefixFor(valuePrefix) : '';
        return <FieldLabelValue label={label} value={prefix + textOf(field)} />;
      }
      case FieldType.radioButton:
        return (
          <FieldMultipleLabelValue label={label} bill={billsOf(field)[state.index]} onPress={onOpenDialog} />
        );
      case FieldType.button:
        return <DynamicButton label={label} buttonClicked={buttonClicked} />;
      default:
        return null;
    }
  }

  const footer = (
    <>
      {isBillerPartialPay && showPartialPayView && (
        <Column gap={0}>
          <Txt size={16} align="center">
            {texts.or}
          </Txt>
          <Button kind="text" title={texts.otherAmountText} onPress={showPartialPayView} />
        </Column>
      )}
      {props.belowButton}
    </>
  );

  return (
    <Column gap={16}>
      {shown.map(field => (
        <Fragment key={field.key}>
          {field === buttons[0] && props.aboveButton}
          {widgetOf(field)}
          {field === buttons.at(-1) && footer}
        </Fragment>
      ))}
    </Column>
  );
}
