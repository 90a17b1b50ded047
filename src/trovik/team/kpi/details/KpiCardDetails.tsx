/*
 * Shows one KPI in large and, below it, a list of the same KPI for the people or outlets
 * underneath. `useKpiCardDetails` holds the selection, the filters and the rows; this component
 * only lays them out. The chooser stays in place at the top, while the figures and the filter bar
 * are the list's header and scroll away with it.
 */
import {FlatList, StyleSheet, View} from 'react-native';
import {Empty} from '@/shared/ui/Empty';
import {Column} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import {growthColor} from '@/trovik/core/look/figureColors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {getKpiValue, kpiColumns, obsColumns} from '../columns';
import {FigureRow} from '../FigureRow';
import {FilterBar} from '../FilterBar';
import {filtersOfFigures} from '../kpiFilters';
import {KpiLastUpdateTime, LastUpdated} from '../lastUpdate';
import {PerformanceCard} from '../PerformanceCard';
import {KpiChooser} from './KpiChooser';
import {useKpiCardDetails} from './useKpiCardDetails';

/**
 * The order of `kpiColumns` matters: its first column becomes the large figure, and the others go
 * into the row beneath, so that no column appears twice.
 */
const [today, ...otherColumns] = kpiColumns;

/** One KPI, and under it the same for each direct reportee, or for each outlet. */
export function KpiCardDetails({route: {params}, navigation}: ScreenProps<'KpiCardDetails'>) {
  const {offers, timeStamp, isObsData} = params;
  const {kpi, kpis, chooseKpi, chosen, choose, rows, hasNoData, onClickKpiCard} = useKpiCardDetails(params);
  // Colours both the chooser's bar and the figures, so the two look like one area although only
  // the second scrolls. While a category loads, `kpi` is undefined and the colour is that for a
  // missing growth.
  const tint = {backgroundColor: growthColor(kpi?.growthPercentage, true)};

  // Outlets have no large figure; their row takes `obsColumns` whole instead of the columns left
  // over from `kpiColumns`.
  const head = (
    <View style={styles.head}>
      <Column style={[styles.figures, tint]}>
        {isObsData ? <KpiLastUpdateTime time={timeStamp} /> : <LastUpdated time={timeStamp} />}
        {!isObsData && (
          <View>
            <Txt size={12} tone="muted">
              {today.label}
            </Txt>
            <Txt size={28} weight="bold">
              {getKpiValue(kpi?.today)}
            </Txt>
          </View>
        )}
        <FigureRow row={kpi} columns={isObsData ? obsColumns : otherColumns} />
      </Column>
      <FilterBar filters={filtersOfFigures(isObsData)} offers={offers} chosen={chosen} onChoose={choose} />
    </View>
  );

  // An empty list has two meanings: `hasNoData` tells that the answer was empty or failed and
  // gives the message, and without it `NothingToShow` appears, for example while `rows` are still
  // undefined. The cards hide their "view more" but can still be pressed, which opens the row's
  // person.
  return (
    <Screen ground="white" fixed contentStyle={styles.page}>
      <View style={tint}>
        <KpiChooser kpi={kpi} kpis={kpis} onChoose={chooseKpi} onBack={() => navigation.goBack()} />
      </View>
      <FlatList
        data={rows}
        keyExtractor={(_, position) => String(position)}
        windowSize={5}
        contentContainerStyle={styles.list}
        ListHeaderComponent={head}
        ListEmptyComponent={hasNoData ? <Empty text={CommonConst.KPI_ERROR_MESSAGE2} /> : <NothingToShow />}
        renderItem={({item}) => (
          <PerformanceCard
            item={item}
            selectedMetrics={chosen.metrics}
            isObsData={isObsData}
            disableViewMore
            onClickKpiCard={onClickKpiCard}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {padding: 0, gap: 0},
  head: {marginBottom: 8},
  figures: {paddingHorizontal: GUTTER, paddingBottom: 12},
  list: {paddingBottom: GUTTER},
});
