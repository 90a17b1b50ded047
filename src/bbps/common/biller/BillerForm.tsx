/*
 * Puts the edition's form into the bill page under an intro, but only once the bank has sent at
 * least one field; an empty heading or line gives way to the app's text.
 */
import type {ReactNode} from 'react';
import {BillPage} from '../shell/BillPage';
import {Intro} from '../shell/Intro';
import type {Status} from '../shell/useStatus';
import {texts} from '../texts';
import type {BillerPage} from './useBillerForm';

interface Props {
  status: Status;
  page: BillerPage;
  /** The edition's form. */
  children: ReactNode;
}

export const BillerForm = ({status, page, children}: Props) => (
  <BillPage status={status}>
    {!!page.fields?.length && (
      <>
        <Intro heading={page.heading || texts.BillDetails} line={page.subHeading || texts.proceedPmtTxt} />
        {children}
      </>
    )}
  </BillPage>
);
