import Sprout from 'lucide-react-native/icons/sprout';
import {StyleSheet} from 'react-native';
import {Column, Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {Color} from '../look/theme';
import {Page} from '../widgets/Page';
import {PopUpModal} from '../widgets/PopUpModal';
import {ToggleButton} from '../widgets/ToggleButton';
import {MailButton} from './MailButton';
import type {Access} from './statementRequests';
import {TopContainerTransactionHistory} from './TopContainerTransactionHistory';
import {TransactionList} from './TransactionList';
import {useStatements} from './useStatements';

const accounts = [
  [Cont.VTM_current_account, false],
  [Cont.sweep_account, true],
] as const;

/** The statements of both accounts, shown after the passcode was accepted. */
export function Statements({access}: {access: Access}) {
  const {isBusy, range, setRange, view, toggle, search, sendMail, mailResult, closeMailResult} =
    useStatements(access);
  const {isSweepAccount, dori, shown, currentMessage, sweepMessage} = view;
  const showsSweepNotes = isSweepAccount && dori;
  const hasEntries = shown.rows.length > 0;
  const sweepNotice = showsSweepNotes && !!sweepMessage && <SweepNote texts={[sweepMessage]} />;
  const sweepTerms = (
    <>
      {!hasEntries && sweepNotice}
      <SweepNote texts={[Cont.rbi_guidelines_msg, Cont.open_sweep_acc_msg]} />
    </>
  );

  return (
    <Page fixed isBusy={isBusy} contentStyle={styles.page}>
      <TopContainerTransactionHistory
        accountNumber={access.accountNumber}
        range={range}
        onChange={setRange}
        onSearchPressed={search}
      />
      <ToggleButton sides={accounts} value={isSweepAccount} onChange={toggle} />
      {!isSweepAccount && !!currentMessage && (
        <Column live style={styles.message}>
          <Txt size={16} tone="muted" align="center">
            {currentMessage}
          </Txt>
        </Column>
      )}
      <TransactionList statement={shown} footer={showsSweepNotes ? sweepTerms : undefined} />
      {/* Stands outside the list: at the end of its entries it would be out of sight. */}
      {hasEntries && sweepNotice}
      {!isSweepAccount && <MailButton email={access.email} onSend={sendMail} />}
      {mailResult && <PopUpModal modalDetails={mailResult} onModalClose={closeMailResult} />}
    </Page>
  );
}

const SweepNote = ({texts}: {texts: string[]}) => (
  <Row gap={12} align="flex-start" style={styles.note}>
    <Sprout size={28} color={Color.COLOR_228b22} />
    <Column fill>
      {texts.map(text => (
        <Txt key={text} size={12} tone="muted">
          {text}
        </Txt>
      ))}
    </Column>
  </Row>
);

const styles = StyleSheet.create({
  page: {gap: 12, paddingTop: 4, paddingBottom: 0},
  message: {marginTop: 24},
  note: {paddingVertical: 8},
});
