import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {asText, recordsIn} from '@/shared/asSent';
import {Banner} from '@/shared/ui/Banner';
import {Detail} from '@/shared/ui/Detail';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import type {StageRow} from '@/trovik/core/state/areas/rekyc';
import {ColumnTitle, TableHead} from '@/trovik/core/widgets/Table';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {FoldedText} from './FoldedText';

/** The stages of one retailer's onboarding. */
export function RetailerOnbStatus({route}: ScreenProps<'retonbrdstatus'>) {
  const {name, msisdn, onboardingDate, onboardingTime, state} = route.params.retData;
  return (
    <Screen ground="card">
      <Heading>{`${asText(name)} ( ${asText(msisdn)} )`}</Heading>
      <Divider />
      <Column gap={4}>
        <Txt weight="medium">Application submitted</Txt>
        <Detail inline label="Date:" value={asText(onboardingDate)} />
        <Detail inline label="Time:" value={asText(onboardingTime)} />
      </Column>
      <Column gap={0}>
        <TableHead style={styles.head}>
          <ColumnTitle fill>{text.STAGES}</ColumnTitle>
          <ColumnTitle fill>{text.STATUS}</ColumnTitle>
        </TableHead>
        {recordsIn(state).map((stage, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the stages never change while they are shown
          <Fragment key={index}>
            {index > 0 && <Divider style={styles.divider} />}
            <Stage stage={stage} />
          </Fragment>
        ))}
      </Column>
    </Screen>
  );
}

function Stage({stage: {key, status, discripton}}: {stage: StageRow}) {
  const reason = asText(discripton);
  const hasFailed = key === text.FINAL_ONBOARDING && status === text.ONBOARDING_FAILED;
  return (
    <Column style={styles.stage}>
      <Row gap={12} align="flex-start">
        <Txt fill>{asText(key)}</Txt>
        <Column fill gap={4}>
          <Txt weight="medium" color={hasFailed ? COLORS.red : COLORS.black}>
            {asText(status)}
          </Txt>
          {hasFailed && !!reason && <FoldedText text={reason} lines={3} />}
        </Column>
      </Row>
      {status === text.REJECT && !!reason && (
        <Banner mood="error" size={12} icon={<Picture name="alert" />}>
          {reason}
        </Banner>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({
  head: {gap: 12},
  stage: {paddingHorizontal: 8, paddingVertical: 12},
  divider: {height: 2},
});
