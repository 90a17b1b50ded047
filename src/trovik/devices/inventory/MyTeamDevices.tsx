// The devices that a lead and the lead's team hold, by role and by age.

import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Choice} from '@/shared/ui/Choice';
import {Column, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Span, Txt} from '@/shared/ui/Txt';
import {GREATEST_WIDTH, GUTTER, RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {linearGradient, viewMoreIcon} from '@/trovik/core/look/icons';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {CustomScreenHeader} from '@/trovik/core/widgets/CustomScreenHeader';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {Figure} from '../deviceRecords';
import {useTeamInventory} from './useTeamInventory';

export function MyTeamDevices({navigation}: ScreenProps<'MyTeamDevices'>) {
  const {width, height} = useWindowDimensions();
  const {user, total, shown, isSelected, select, openRole} = useTeamInventory();
  return (
    <Column fill gap={0}>
      {linearGradient(width, height)}
      <CustomScreenHeader
        title={user?.name ?? ''}
        subHeader={user?.designation}
        onBackPress={() => navigation.goBack()}
      />
      <View style={styles.top}>
        <Card>
          <Choice
            kind="radio"
            label={`${CommonConst.INVENTORY_DEVICES} ${total}`}
            checked={isSelected}
            onPress={select}
          >
            <Txt fill size={16} weight="medium">
              {CommonConst.INVENTORY_DEVICES}{' '}
            </Txt>
            <Txt size={32} weight="bold">
              {total}
            </Txt>
          </Choice>
        </Card>
      </View>
      <View style={styles.panel}>
        <Screen ground="white">
          {!(shown?.byRole.length || shown?.byAge.length) && <NothingToShow />}
          {!!shown?.byRole.length && (
            <Section title={CommonConst.TOTAL_DEVICES_VIEWED_BY_USERS}>
              {shown.byRole.map((entry, position) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the user's own role may also occur in the team
                <Card key={position} row onPress={() => openRole(entry)}>
                  <Share count={entry.deviceCount} total={shown.total} name={entry.role} />
                  <Row gap={0}>
                    <Txt tone="link" weight="medium">
                      {CommonConst.VIEW_MORE}
                    </Txt>
                    {viewMoreIcon(COLORS.color_blue, 16, 16)}
                  </Row>
                </Card>
              ))}
            </Section>
          )}
          {!!shown?.byAge.length && (
            <Section title={CommonConst.DEVICES_VIEWED_BY_AGEING}>
              {shown.byAge.map(({age, deviceCount}) => (
                <Card key={age} row>
                  <Share count={deviceCount} total={shown.total} name={age} />
                </Card>
              ))}
            </Section>
          )}
        </Screen>
      </View>
    </Column>
  );
}

const Section = ({title, children}: {title: string; children: ReactNode}) => (
  <Column gap={12}>
    <Heading size={12} tone="muted" style={styles.title}>
      {title}
    </Heading>
    {children}
  </Column>
);

const Share = ({count, total, name}: {count?: Figure; total: number; name?: string}) => (
  <Column fill gap={0}>
    <Txt size={20} weight="bold">
      {count ?? 0}/<Span color={COLORS.color_87888A}>{total}</Span>
    </Txt>
    <Txt>{name}</Txt>
  </Column>
);

const styles = StyleSheet.create({
  top: {width: '100%', maxWidth: GREATEST_WIDTH, alignSelf: 'center', padding: GUTTER, paddingTop: 4},
  panel: {flex: 1, overflow: 'hidden', borderTopLeftRadius: RADIUS.sheet, borderTopRightRadius: RADIUS.sheet},
  title: {textTransform: 'uppercase'},
});
