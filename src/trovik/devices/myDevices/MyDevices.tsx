// The devices that the agent holds, or a member of the agent's team.

import {useTitle} from '@/shared/hooks/useTitle';
import {track} from '@/shared/track';
import {Card} from '@/shared/ui/Card';
import {Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Span, Txt} from '@/shared/ui/Txt';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {showSheet} from '@/trovik/core/overlays/bottomSheet';
import {useAppState} from '@/trovik/core/state/store';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {Tabbar} from '@/trovik/core/widgets/Tabbar';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {AddDeviceButton} from '../AddDeviceButton';
import {openScanner} from '../openScanner';
import {CustomPageNavigator} from './CustomPageNavigator';
import {CustomTextInputWrapper} from './CustomTextInputWrapper';
import {FilterChips} from './FilterChips';
import {FilterContent} from './FilterContent';
import {MyDevicesList} from './MyDevicesList';
import {useMyDevices} from './useMyDevices';

const tabs = [CommonConst.NEW_DEVICE, CommonConst.RETURNED_DEVICES].map(id => ({id, title: id}));

export function MyDevices({route: {params}}: ScreenProps<'MyDevices'>) {
  const {member, query, page, handleTabChange, search, clearSearch, applyFilters, removeFilter, turnTo} =
    useMyDevices(params);
  const fromScreen = params?.fromScreen;
  const totalPages = Number(page?.totalPageCount) || 0;

  useTitle(member ? CommonConst.DEVICE_MY_TEAM : undefined);

  const openFilters = () => {
    track(EventConst.TVK_V_DM_MY_DEVICES_FILTER_SCREEN);
    showSheet(<FilterContent tab={query.tab} selected={query} onFilter={applyFilters} />);
  };

  return (
    <Screen
      footer={
        <>
          <AddDeviceButton
            title={CommonConst.ADD_NEW_DEVICE}
            onPress={() => openScanner(EventConst.TVK_C_DM_ADD_NEW_DEVICE_BTN, {fromScreen})}
          />
          {totalPages > 0 && (
            <CustomPageNavigator
              totalPages={totalPages}
              currentPage={Number(page?.pageNo) || query.page}
              onPageChange={turnTo}
            />
          )}
        </>
      }
    >
      <Card>
        {member && <Member {...member} />}
        <CustomTextInputWrapper onPress={search} onEmptied={clearSearch} />
        <FilterChips filters={query} onOpen={openFilters} onRemove={removeFilter} />
      </Card>
      {!member && <Heading size={14}>{CommonConst.MY_DEVICES}</Heading>}
      <Tabbar tabdata={tabs} selected={query.tab} select={handleTabChange} />
      {page?.deviceImeiList?.length ? (
        <MyDevicesList page={page} tab={query.tab} fromScreen={fromScreen} />
      ) : (
        <NothingToShow />
      )}
    </Screen>
  );
}

function Member({userName = '', userType = ''}: {userName?: string; userType?: string}) {
  const count = useAppState('totalDevice');
  return (
    <Row gap={12} align="flex-start">
      <Txt fill weight="semiBold">{`${userName} (${userType})`}</Txt>
      <Txt>
        {CommonConst.TOTAL_DEVICES} <Span weight="bold">{count}</Span>
      </Txt>
    </Row>
  );
}
