import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {openLink} from '@/device/links';
import {Card} from '@/shared/ui/Card';
import {Divider, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Touch} from '@/shared/ui/Touch';
import {Heading, Txt} from '@/shared/ui/Txt';
import {RADIUS, TARGET} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst as text} from '@/trovik/texts/CommonConst';

const contacts = [
  {
    title: text.FOR_RETAILER,
    number: text.RET_TVK_TOLL_FREE_NUM,
    email: text.RET_TVK_SUPPORT_EMAIL,
    takesSms: true,
  },
  {title: text.FOR_MERCHANT, number: text.MER_TVK_TOLL_FREE_NUM, email: text.MER_TVK_SUPPORT_EMAIL},
];

/** Shows how retailers and merchants reach their customer care. */
export const HelpScreen = () => (
  <Screen>
    {contacts.map(({title, number, email, takesSms}) => (
      <Card key={title} gap={0}>
        <Heading size={18} align="center">
          {title}
        </Heading>
        <Divider style={styles.rule} />
        <Line label={text.CALL}>
          <Touch onPress={() => openLink(`tel:${number}`)}>
            <Row wrap justify="space-between">
              <Txt weight="bold">{number}</Txt>
              <Txt weight="semiBold" tone="link" style={styles.call}>
                {text.CALL}
              </Txt>
            </Row>
          </Touch>
        </Line>
        {takesSms && (
          <Line label={text.SMS}>
            <Txt weight="bold">{`"${text.HELP}" to ${number}`}</Txt>
          </Line>
        )}
        <Line label={text.EMAIL}>
          <Txt size={12} weight="bold">
            {email}
          </Txt>
        </Line>
      </Card>
    ))}
  </Screen>
);

const Line = ({label, children}: {label: string; children: ReactNode}) => (
  <Row wrap gap={0} style={styles.row}>
    <Txt tone="muted" style={styles.label}>
      {label}
    </Txt>
    <View style={styles.value}>{children}</View>
  </Row>
);

const styles = StyleSheet.create({
  rule: {width: '90%', marginVertical: 8, alignSelf: 'center', backgroundColor: COLORS.black},
  row: {minHeight: TARGET, alignContent: 'center'},
  label: {width: '25%'},
  value: {flexGrow: 1, maxWidth: '100%'},
  call: {
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: RADIUS.control,
    borderColor: COLORS.color_075EE8,
  },
});
