/*
 * Turns typed text into a pause, a request and then rows shown in batches, and offers the recent
 * picks while the text is short. Each change of the text takes a new signal, which
 * `onSearchHandler` checks after each wait, so an outdated answer changes nothing. A picked person
 * is saved first and then put in the store, from where the dashboard opens.
 */
import {useEffect, useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useNewest} from '@/shared/hooks/useNewest';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTimeout} from '@/shared/hooks/useTimeout';
import {sleep} from '@/shared/sleep';
import {track} from '@/shared/track';
import {dismissKeyboard} from '@/shared/ui/dismissKeyboard';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {keepLettersAndDigits} from '@/trovik/core/validators';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {fetchSearchApi} from '../kpiRequests';
import {getRecentSearches, saveRecentSearch} from './recentSearches';

const SHORTEST = 3;
const TYPING_PAUSE = 500;
const BATCH = 10;
const BATCH_PAUSE = 2000;

const nothingFound = {people: [] as KpiTeamMember[], shown: BATCH};

function openFound(kpiUserInfo: KpiTeamMember): void {
  const {fetchKpiCalendar, kpiFilterResponse} = store.getState();
  const {kpiConfigData, kpiStaticConfigData} = kpiFilterResponse;
  // Opened from the calendar, the search leads back to it with the person as a route parameter
  // too.
  const screenName = fetchKpiCalendar ? 'KpiCalendarSearResult' : 'KpiSearchResult';
  dispatch.saveKpiFilterResponse({
    kpiUserInfo,
    kpiConfigData,
    kpiStaticConfigData,
    screenName,
    screenType: screenName,
  });
  openRoute(
    'KpiDashboard',
    fetchKpiCalendar ? {screenName, selectedSearchedRecord: kpiUserInfo} : {screenName},
  );
}

export function useKpiSearch() {
  const user = useAppState('userDetails')?.mobileNo ?? '';
  const life = useLifetime();
  const beginText = useNewest();
  const [text, setText] = useState('');
  const [label, setLabel] = useState<string>(CommonConst.RECENT_SEARCHES_LABEL);
  const [recent, setRecent] = useState<KpiTeamMember[]>([]);
  const [found, setFound] = useState(nothingFound);
  const [noMatch, setNoMatch] = useState<{title: string; advice: string}>();
  const [isLoadingMore, setLoadingMore] = useState(false);
  const isSearching = text.length >= SHORTEST;

  useEffect(() => void getRecentSearches(user).then(setRecent), [user]);

  useTimeout(
    () => {
      // With 25 people found, `shown` goes from 10 to 20 to 30, and the last batch adds five rows.
      setFound(({people, shown}) => ({people, shown: shown + BATCH}));
      setLoadingMore(false);
    },
    BATCH_PAUSE,
    isLoadingMore,
  );

  const onSearchHandler = async (searchKey: string, signal: AbortSignal) => {
    // Newer text doesn't cut this wait short, hence the check of the signal right after it.
    await sleep(TYPING_PAUSE);
    if (signal.aborted) return;
    setFound(nothingFound);
    setNoMatch(undefined);
    setLoadingMore(false);
    const answer = await fetchSearchApi(searchKey, signal);
    // After a failure the list stays empty without claiming that nobody matches.
    if (!answer || signal.aborted) return;
    dismissKeyboard();
    setFound({people: answer.people, shown: BATCH});
    if (answer.noMatch) {
      setNoMatch(answer.noMatch);
      setLabel('');
    } else if (answer.people.length > 0) {
      setLabel(CommonConst.SEARCH_SUGGESTIONS_LABEL);
      track(EventConst.TVK_V_KPI_SEARCH_RESULT);
    }
  };

  const handleChangeText = (typed: string) => {
    const cleaned = keepLettersAndDigits(typed);
    const signal = beginText();
    setText(cleaned);
    setLoadingMore(false);
    if (cleaned.length >= SHORTEST) {
      void onSearchHandler(cleaned, signal);
    } else {
      // `noMatch` is left alone here: it goes when the next search is sent or the text is cleared.
      setFound(nothingFound);
      setLabel('');
    }
  };

  const handleSelectRecord = useSingleRun(async (person: KpiTeamMember) => {
    await saveRecentSearch(user, person);
    // The screen may have closed during the save, and then nothing should open.
    if (!life.aborted) openFound(person);
  });

  const people = isSearching ? found.people.slice(0, found.shown) : recent;
  return {
    text,
    label: label === CommonConst.RECENT_SEARCHES_LABEL && (isSearching || recent.length === 0) ? '' : label,
    people,
    noMatch,
    isLoadingMore,
    handleChangeText,
    handleSelectRecord,
    // This only starts the pause; the timeout above adds the rows. Once `shown` has reached the
    // number found, it does nothing more.
    handleLoadMore: () => setLoadingMore(found.shown < found.people.length),
    resetSearchValue: () => {
      // Must come first, because it empties the label that the next line sets.
      handleChangeText('');
      setLabel(CommonConst.RECENT_SEARCHES_LABEL);
      setNoMatch(undefined);
    },
  };
}
