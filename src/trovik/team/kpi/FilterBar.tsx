/*
 * Draws a button for each filter it is given and shares one option sheet between them. Pressing a
 * button stores its filter in `opened`, which picks the sheet's title, options and current
 * selection. The choices themselves belong to the parent: they come in through `chosen`, and a
 * change goes out through `onChoose` as an object with just the changed filter. The search box
 * leaves for another screen instead.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {track} from '@/shared/track';
import {Column, Row} from '@/shared/ui/layout';
import {OptionSheet} from '@/shared/ui/OptionSheet';
import {useScaleFont} from '@/shared/ui/scaling';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {GUTTER, RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {downChevronIcon} from '@/trovik/core/look/icons';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import type {Choices, Filter} from './kpiFilters';
import {keepOwnCircle} from './openPerson';

/** A button shows `name` until something is chosen; that of the metrics always does. */
const pickers: Record<Filter, {name: string; title: string; event?: string}> = {
  circle: {name: text.CIRCLE, title: text.SELECT_CIRCLE, event: EventConst.TVK_C_KPI_CIRCLE_DROPDOWN_BUTTON},
  category: {
    name: text.CATEGORY,
    title: text.SELECT_CATEGORY,
    event: EventConst.TVK_C_KPI_CATEGORY_DROPDOWN_BUTTON,
  },
  metrics: {name: text.METRIC, title: text.SELECT_METRIC, event: EventConst.TVK_C_KPI_METRIC_DROPDOWN_BUTTON},
  market: {
    name: text.MARKET,
    title: text.MARKET_FILTER_LABEL,
    event: EventConst.TVK_C_KPI_MARKET_DROPDOWN_BUTTON,
  },
  kpi: {name: text.KPI, title: text.KPI_FILTER_LABEL},
  view: {name: text.CALENDAR, title: text.CALENDAR_FILTER_LABEL},
};

/**
 * `filters` decides which buttons appear and their order, except that the circle has a line of its
 * own above the search box. A filter without an entry in `offers` opens an empty sheet. `chosen`
 * may lack any filter but the circle, which the search button needs.
 */
interface Props {
  filters: Filter[];
  offers: Partial<Record<Filter, string[]>>;
  chosen: Partial<Choices> & Pick<Choices, 'circle'>;
  onChoose: (change: Partial<Choices>) => void;
}

/** The filters above a list of figures, and the button that opens the search for people. */
export function FilterBar({filters, offers, chosen, onChoose}: Props) {
  // With `kpiUserInfo` in the shared state the circle button is dimmed and can't be pressed, but
  // it still shows the circle.
  const isCircleFixed = !!useAppState('kpiFilterResponse').kpiUserInfo;
  const [opened, setOpened] = useState<Filter>();
  const scaleFont = useScaleFont();
  const close = () => setOpened(undefined);

  // The chosen metrics are a list, so the button keeps its name. For the others an empty choice
  // falls back to the name too.
  const textOf = (filter: Filter) => (filter !== 'metrics' && chosen[filter]) || pickers[filter].name;
  // The label adds the name once something is chosen, since the visible text is then only the
  // value: "Circle" becomes "Circle: Haryana".
  const buttonOf = (filter: Filter) => {
    const {name, event} = pickers[filter];
    const shownText = textOf(filter);
    return {
      accessibilityLabel: shownText === name ? name : `${name}: ${shownText}`,
      onPress: () => {
        // The KPI and calendar pickers have no event, so they open without tracking.
        if (event) track(event);
        setOpened(filter);
      },
    };
  };
  // The circle is handed over before the route opens, while this bar's choice is still at hand.
  const openSearchScreen = () => {
    track(EventConst.TVK_C_KPI_SEARCH_BUTTON);
    keepOwnCircle(chosen.circle);
    openRoute('KpiSearchScreen');
  };

  return (
    <Column gap={0} style={styles.bar}>
      {filters.includes('circle') && (
        <Row justify="space-between">
          <Txt tone="muted">{text.SELECT_CIRCLE}</Txt>
          <Touch
            {...buttonOf('circle')}
            disabled={isCircleFixed}
            style={[styles.circle, isCircleFixed && styles.fixed]}
          >
            <Txt weight="semiBold" tone="link" align="right" numberOfLines={2} style={styles.shrink}>
              {textOf('circle')}
            </Txt>
            <View>{downChevronIcon(COLORS.color_027BFC, 16, 16)}</View>
          </Touch>
        </Row>
      )}
      <Touch onPress={openSearchScreen} style={!filters.includes('circle') && styles.first}>
        <Row style={styles.box}>
          <Picture name="search" size={18} color={COLORS.color_696B6F} />
          <Txt tone="muted" fill>
            {text.SEARCH_NAME_OR_MOBILE_NUMBER}
          </Txt>
        </Row>
      </Touch>
      <View style={styles.boxes}>
        {filters
          .filter(filter => filter !== 'circle')
          .map(filter => (
            <Touch key={filter} {...buttonOf(filter)}>
              <Row gap={2} style={[styles.box, styles.narrow, {maxWidth: scaleFont(104)}]}>
                <Txt size={12} numberOfLines={2} style={styles.shrink}>
                  {textOf(filter)}
                </Txt>
                <View>{downChevronIcon(COLORS.color_292C31, 12, 12)}</View>
              </Row>
            </Touch>
          ))}
      </View>
      {opened && (
        <OptionSheet
          title={pickers[opened].title}
          options={(offers[opened] ?? []).map(value => ({value, label: value}))}
          selected={[chosen[opened] ?? []].flat()}
          marks={opened === 'metrics' ? 'checkbox' : 'none'}
          onSelect={({value}, metrics) => {
            // Several metrics can be ticked in a row, so the sheet stays open and each tick sends
            // the whole new list. With any other filter one value settles the choice: the sheet
            // closes, and only that value goes out, for example {market: 'Rural'}.
            if (opened === 'metrics') return onChoose({metrics});
            close();
            onChoose({[opened]: value});
          }}
          onClose={close}
        />
      )}
    </Column>
  );
}

/**
 * `first` gives the search box the space above it that the circle line would otherwise fill, and
 * `shrink` lets long texts wrap to two lines instead of pushing the chevron out.
 */
const styles = StyleSheet.create({
  bar: {paddingHorizontal: GUTTER, paddingBottom: 4, backgroundColor: COLORS.lightestGrey},
  first: {marginTop: 12},
  circle: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4},
  fixed: {opacity: 0.3},
  shrink: {flexShrink: 1},
  boxes: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8},
  box: {
    minHeight: 40,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: RADIUS.control,
    borderColor: COLORS.color_DADFE7,
    backgroundColor: COLORS.white,
  },
  narrow: {paddingHorizontal: 6},
});
