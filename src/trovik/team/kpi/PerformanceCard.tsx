/*
 * Shows one row of figures under its title, together with the person it belongs to if the row
 * names one. Whether the row has a number decides how the card is pressed: with a number the call,
 * team and arrow buttons act separately, without one the whole card does. Both ways of opening end
 * in `onClickKpiCard` with the full row, whichever columns are visible.
 */
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {viewMoreIcon} from '@/trovik/core/look/icons';
import type {KpiPerformanceRow} from '@/trovik/core/state/areas/team';
import {EventConst} from '@/trovik/texts/EventConst';
import {callPerson} from './callPerson';
import {columnOfMetric, kpiColumns, obsColumns} from './columns';
import {FigureRow} from './FigureRow';
import {PersonName} from './PersonName';
import {Pill} from './Pill';

/**
 * `isObsData` switches the title's field and the usual columns, and leaves out the team button.
 */
interface Props {
  item: KpiPerformanceRow;
  /** The metrics to show as columns. If there are none, the usual columns are shown. */
  selectedMetrics: string[];
  isObsData: boolean;
  /**
   * This removes only the arrow. A card without a number still reports its press, so the parent
   * decides whether anything opens.
   */
  disableViewMore?: boolean;
  onClickKpiCard: (item: KpiPerformanceRow) => void;
}

/** One KPI. The card of a person with a number has buttons; any other card is pressed as a whole. */
export function PerformanceCard({item, selectedMetrics, isObsData, disableViewMore, onClickKpiCard}: Props) {
  const {userName, userNo, userTeamCount} = item;
  const title = isObsData ? item.baseKpiName : item.displayKpiName;
  const usual = isObsData ? obsColumns : kpiColumns;
  const open = () => onClickKpiCard(item);
  // Either false or the icon. The title line needs a title or this icon to be drawn, and the icon
  // gets a button around it only if the card itself can't be pressed.
  const arrow = !disableViewMore && viewMoreIcon(COLORS.color_075EE8, 16, 16);
  return (
    <Card gap={4} onPress={userNo ? undefined : open} style={styles.card}>
      {!!userName && <PersonName person={item} />}
      {!!userNo && (
        <Row wrap>
          <Pill
            picture="call"
            text={userNo}
            label={`Call ${userNo}`}
            onPress={() => callPerson(item, EventConst.TVK_C_KPI_CALL_KPIVIEW_BUTTON)}
          />
          {!isObsData && (
            <Pill
              picture="team"
              text={userTeamCount}
              label={`Team of ${userName ?? userNo}: ${userTeamCount ?? ''}`}
              hasArrow
              onPress={open}
            />
          )}
        </Row>
      )}
      {(!!title || arrow) && (
        <Row>
          <Txt weight="semiBold" fill>
            {title}
          </Txt>
          {userNo && arrow ? (
            <IconButton label="View more" onPress={open}>
              {arrow}
            </IconButton>
          ) : (
            arrow
          )}
        </Row>
      )}
      <FigureRow
        row={item}
        columns={selectedMetrics.length > 0 ? selectedMetrics.map(columnOfMetric) : usual}
      />
    </Card>
  );
}

const styles = StyleSheet.create({card: {marginHorizontal: GUTTER, marginVertical: 6}});
