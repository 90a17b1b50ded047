import {useEffect, useEffectEvent} from 'react';
import {StyleSheet} from 'react-native';
import {Screen} from '@/shared/ui/Screen';
import {onBackBtnHandler} from '@/trovik/core/navigation/onBackBtnHandler';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {FilterBar} from '../FilterBar';
import {type Filter, filtersOfFigures} from '../kpiFilters';
import {KpiCalendar} from './KpiCalendar';
import {KpiFigures} from './KpiFigures';
import {useKpiFilters} from './useKpiFilters';
import {useSettled} from './useSettled';

const calendarFilters: Filter[] = ['circle', 'category', 'kpi', 'market', 'view'];

const RELOAD_DELAY = 300;

/**
 * The figures of the user, of somebody below them or of an outlet, as cards or in a calendar. One instance shows them
 * one after another. It keeps the filters, but not the loaded figures: `KpiFigures` and `KpiCalendar` are rendered
 * anew.
 */
export function KpiDashboard(screen: ScreenProps<'KpiDashboard'>) {
  const {isObsData = false, selectedSearchedRecord} = screen.route.params ?? {};
  const isCalendar = useAppState('fetchKpiCalendar');
  const filters = useKpiFilters(isObsData, isCalendar);
  const {person, offers, chosen, choose} = filters;
  const {metrics: _, ...asked} = chosen;
  const whose = `${person?.userNo} ${person?.userType} ${isObsData}`;
  const isSettled = useSettled({...asked, whose, selectedSearchedRecord}, RELOAD_DELAY);

  // A person found for the calendar is shown only there: switching it off goes back.
  const isLeaving = !!selectedSearchedRecord && !isCalendar;
  const leave = useEffectEvent(() => onBackBtnHandler(screen));
  useEffect(() => {
    if (isLeaving) void leave();
  }, [isLeaving]);

  return (
    <Screen ground="white" fixed contentStyle={styles.page}>
      <FilterBar
        filters={isCalendar ? calendarFilters : filtersOfFigures(isObsData)}
        offers={offers}
        chosen={chosen}
        onChoose={choose}
      />
      {isCalendar && !!chosen.view && (
        <KpiCalendar
          // A switch between days and months starts again at the present.
          key={String(chosen.view.toLowerCase() === CommonConst.MONTHLY)}
          person={selectedSearchedRecord}
          chosen={chosen}
          isSettled={isSettled}
        />
      )}
      {!isCalendar && !isLeaving && (
        <KpiFigures key={whose} filters={filters} isObsData={isObsData} isSettled={isSettled} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({page: {padding: 0, gap: 0}});
