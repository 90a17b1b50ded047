import {useState} from 'react';
import type {FormPayload} from '@/bbps/common/form/createPayload';
import {FormBuilderComponent, type FormProps} from '@/bbps/common/form/FormBuilderComponent';
import {FieldLabelValue} from '@/bbps/common/form/labelRows';
import {SchemeLogo} from '@/bbps/common/form/SchemeLogo';
import {logEvent} from '@/host/RNFirebaseAnalyticsBridge';
import {settings} from '@/settings';
import {Constants} from '../Constants';
import type {PanEntry} from '../payment/usePanEntry';
import {MPinComponent} from './MPinComponent';
import {type OfferItem, Offers} from './Offers';
import {PanFields} from './PanFields';

interface Props extends Omit<FormProps, 'handlePayload'> {
  /** The MPIN is empty unless one was asked for. */
  handlePayload: (payload: FormPayload, mpin: string) => void;
  mspBillerId?: string;
  /** The address of a logo, instead of the one in the settings. */
  logo?: string;
  pan?: PanEntry;
  offersList?: OfferItem[];
  /** A fee and an amount, shown in rows above the button. */
  ccfValue?: number;
  totalAmount?: number;
  /** Asks for the MPIN at the first valid press. */
  showMpinDialog?: boolean;
  /** Asks for the MPIN at every valid press. */
  showOnError?: boolean;
  /** A payment on the bank's page needs no MPIN. */
  paymentChannel?: string;
}

export function RetailerForm(props: Props) {
  const {handlePayload, logo, pan, offersList, ccfValue, totalAmount, ...rest} = props;
  const {showMpinDialog, showOnError, paymentChannel, ...builder} = rest;
  const [mpin, setMpin] = useState('');
  const [awaitingMpin, setAwaitingMpin] = useState<FormPayload>();

  function onValid(payload: FormPayload) {
    const wantsMpin = showOnError || (showMpinDialog && !mpin);
    if (wantsMpin && paymentChannel !== Constants.paymentChannelTwoPointOne) {
      logEvent(Constants.ENTER_MPIN);
      return setAwaitingMpin(payload);
    }
    if (payload.biller) logEvent(String(payload.biller));
    handlePayload(payload, mpin);
  }

  function proceed(payload: FormPayload, entered: string) {
    setMpin(entered);
    setAwaitingMpin(undefined);
    if (builder.mayProceed?.() !== false) handlePayload(payload, entered);
  }

  return (
    <>
      <FormBuilderComponent
        {...builder}
        handlePayload={onValid}
        aboveButton={
          <>
            {!!ccfValue && <FieldLabelValue label={Constants.ConvenienceFee} value={`₹${ccfValue}`} />}
            {!!totalAmount && (
              <FieldLabelValue label={Constants.TotalAmount} value={`₹${totalAmount + (ccfValue ?? 0)}`} />
            )}
            {pan && <PanFields pan={pan} />}
          </>
        }
        belowButton={
          <>
            {!!offersList?.length && <Offers offersList={offersList} />}
            <SchemeLogo address={logo || settings.pages.DEFAULT_BBPS_CONNECT_LOGO} size={80} />
          </>
        }
      />
      {awaitingMpin && (
        <MPinComponent
          proceed={entered => proceed(awaitingMpin, entered)}
          okPressed={() => setAwaitingMpin(undefined)}
        />
      )}
    </>
  );
}
