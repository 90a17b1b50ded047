import {rangeTabs} from '@/trovik/common/dates/rangeTabs';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {Tabbar} from '@/trovik/core/widgets/Tabbar';
import {SearchComp} from './SearchComp';
import {TableComp} from './TableComp';
import {useTracker} from './useTracker';

/** The retailers who were onboarded in a range of days, or the one with a number. */
export function RetailerOnbDetail() {
  const {tab, showsForm, choose} = useTracker();
  return (
    <CardContainer fixed>
      <Tabbar tabdata={rangeTabs} selected={tab} select={choose} />
      {showsForm ? <SearchComp onSearch={choose} /> : <TableComp />}
    </CardContainer>
  );
}
