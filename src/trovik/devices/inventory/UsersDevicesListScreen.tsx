// The people of each role, with the number of devices that they hold.

import {FlatList, ScrollView, StyleSheet, View} from 'react-native';
import {Badge} from '@/shared/ui/Badge';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Touch} from '@/shared/ui/Touch';
import {Span, Txt} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import {avatarColor} from '@/trovik/core/look/avatarColor';
import {COLORS} from '@/trovik/core/look/colors';
import {heirarchyUserIcon} from '@/trovik/core/look/icons';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {CustomScreenHeader} from '@/trovik/core/widgets/CustomScreenHeader';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {DeviceHolder, RoleCount} from '../deviceRecords';
import {DRAGGABLE, type FetchPage, usePagedList} from '../usePagedList';
import {roleTabsOf} from './roleList';
import {useRolePages} from './useRolePages';

export function UsersDevicesListScreen({route: {params}, navigation}: ScreenProps<'UsersDevicesListScreen'>) {
  const {role, select, fetchPage} = useRolePages(params);
  return (
    <Screen fixed ground="white" contentStyle={styles.page}>
      <CustomScreenHeader
        title={params.selectedDevices}
        subHeader={params.cardType}
        onBackPress={() => navigation.goBack()}
      />
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <Row accessibilityRole="tablist" gap={16} style={styles.inset}>
            {roleTabsOf(params).map((tab, position) => (
              <RoleTab
                // biome-ignore lint/suspicious/noArrayIndexKey: the user's own role may also occur in the team
                key={position}
                {...tab}
                isSelected={tab.role === role}
                onPress={() => select(tab.role ?? '')}
              />
            ))}
          </Row>
        </ScrollView>
        <Divider />
      </View>
      {/* Each role has a list of its own, so that a late reply for another role isn't shown in it. */}
      <Holders key={role} fetchPage={fetchPage} />
    </Screen>
  );
}

const RoleTab = ({
  role,
  deviceCount,
  isSelected,
  onPress,
}: RoleCount & {isSelected: boolean; onPress: () => void}) => (
  <Touch
    accessibilityRole="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={[styles.tab, isSelected && styles.selected]}
  >
    <Row>
      <Txt weight={isSelected ? 'semiBold' : 'regular'} color={isSelected ? COLORS.black : COLORS.grey}>
        {role}
      </Txt>
      <Badge text={deviceCount ?? 0} style={styles.count} />
    </Row>
  </Touch>
);

function Holders({fetchPage}: {fetchPage: FetchPage<DeviceHolder>}) {
  const {rows, paging} = usePagedList(fetchPage, 0.1);
  return (
    <FlatList
      // The first rows get a new list. One that was empty doesn't report its end if they all fit on the screen.
      key={String(rows.length > 0)}
      {...paging}
      data={rows}
      renderItem={({item, index}) => <Holder {...item} position={index} />}
      ListEmptyComponent={NothingToShow}
      contentContainerStyle={[styles.inset, DRAGGABLE]}
    />
  );
}

const Holder = ({name, userType, devices, position}: DeviceHolder & {position: number}) => (
  <>
    <Row gap={12} style={styles.holder}>
      {heirarchyUserIcon(avatarColor(position))}
      <Column fill gap={0}>
        <Txt weight="semiBold">
          {name} {!!userType && <Span weight="regular" tone="muted">{`(${userType})`}</Span>}
        </Txt>
        <Txt size={12} tone="muted">{`${devices ?? 0} ${CommonConst.DEVICES}`}</Txt>
      </Column>
    </Row>
    <Divider />
  </>
);

const styles = StyleSheet.create({
  page: {gap: 0, padding: 0},
  inset: {paddingHorizontal: GUTTER},
  tab: {borderBottomWidth: 2, borderColor: COLORS.transparent},
  selected: {borderColor: COLORS.black},
  count: {paddingVertical: 2, color: COLORS.white, backgroundColor: COLORS.color_blue},
  holder: {paddingVertical: 8},
});
