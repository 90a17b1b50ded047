/*
 * Lays out the two tabs of the team screen from the shared team section; `useMyTeam` supplies that
 * section and the handlers. What appears below the tabs depends on the flags `teamDataTable` and
 * `search`, not on `selected`, so code that switches the tab has to set all three. The section
 * counts pages from 0 and the pagination from 1, hence the `+ 1` here and the `- 1` in
 * `onPaginate`.
 */
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {Pagination} from '@/trovik/core/widgets/Pagination';
import {Tabbar} from '@/trovik/core/widgets/Tabbar';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {TeamDataTable} from './TeamDataTable';
import {tabs} from './teamSection';
import {useMyTeam} from './useMyTeam';

/**
 * The ids are what `section.selected` holds and what `onTabSelect` receives.
 */
const tabdata = [
  {id: tabs.all, title: 'All'},
  {id: tabs.search, title: 'Search'},
];

/** The user's or a member's team, page by page, and the search for one member by number. */
export function ViewMyTeam(screen: ScreenProps<'viewmyteam'>) {
  const {section, onPaginate, onTabSelect, setMobileNo, onSearchHandler, navigateToDetails} =
    useMyTeam(screen);
  // `searchDataTable` is true after a search but holds an array once a member was opened, so it is
  // reduced to a boolean. As long as there is a result, field and button are locked; choosing a
  // tab clears it.
  const hasResult = !!section.searchDataTable;
  return (
    <CardContainer fixed>
      <Tabbar tabdata={tabdata} selected={section.selected} select={onTabSelect} />
      {section.teamDataTable && (
        <>
          <TeamDataTable
            // A new page is a new list, so that it starts at the top.
            key={`${section.teamOf} ${section.page}`}
            members={section.teamData}
            detail={{title: CommonConst.ROLE, field: 'userType'}}
            onOpen={navigateToDetails}
          />
          <Pagination
            page={section.page + 1}
            totalPageCount={section.totalPageCount}
            onPaginate={onPaginate}
          />
        </>
      )}
      {section.search && (
        <>
          <CustomTextInput
            label={MessageConst.MOBILE_NUMBER_LABEL}
            text={section.mobileNo}
            onChange={setMobileNo}
            keyboardType="number-pad"
            maxLength={10}
            disabled={hasResult}
          />
          {hasResult && (
            <TeamDataTable
              members={section.searchTeamData}
              detail={{title: CommonConst.CIRCLE, field: 'circleName'}}
              onOpen={navigateToDetails}
            />
          )}
          <MyButtonPaper title="Search" disabled={hasResult} onPress={onSearchHandler} />
        </>
      )}
    </CardContainer>
  );
}
