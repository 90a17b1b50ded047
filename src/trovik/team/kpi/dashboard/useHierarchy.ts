import {useRef, useState} from 'react';
import {useNewest} from '@/shared/hooks/useNewest';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {dispatch} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {fetchUserGroups, getTeamDetails} from '../kpiRequests';

/** A group, with the members of the pages that are loaded. */
interface Listing {
  group: string;
  members: KpiTeamMember[];
  pagesLoaded: number;
  pageCount: number;
  cursor?: string;
  /** "stalled": the last page failed or was empty, so the list hasn't grown. */
  status: 'loading' | 'ready' | 'stalled';
}

/** The people below one lead, group by group. */
export function useHierarchy(lead: KpiTeamMember) {
  const [groups, setGroups] = useState<string[]>([]);
  const [listing, setListing] = useState<Listing>();
  /** The newest listing. Scroll events don't wait for the next render, and must see that a page is already loading. */
  const latest = useRef<Listing>(undefined);
  const beginGroups = useNewest();
  const beginPage = useNewest();

  const show = (next: Listing) => {
    latest.current = next;
    setListing(next);
  };

  const loadPage = async (former: Listing) => {
    const signal = beginPage();
    const {group, pagesLoaded} = former;
    show({...former, status: 'loading'});
    const page = await getTeamDetails(lead, group, pagesLoaded, former.cursor, signal);
    if (signal.aborted) return;
    if (!page) return show({...former, status: 'stalled'});
    if (page.members.length === 0) return show({...former, pagesLoaded: pagesLoaded + 1, status: 'stalled'});

    const members = [...former.members, ...page.members];
    const pageCount = pagesLoaded === 0 ? page.pageCount : former.pageCount;
    show({group, members, pagesLoaded: pagesLoaded + 1, pageCount, cursor: page.cursor, status: 'ready'});
    dispatch.saveRetHeirarchyList(group.toLowerCase() === CommonConst.RETAILER_KEY ? members : null);
  };

  const chooseGroup = (group: string) =>
    void loadPage({group, members: [], pagesLoaded: 0, pageCount: 0, status: 'ready'});

  const loadMoreIf = (status: Listing['status']) => {
    const now = latest.current;
    if (now?.status === status && now.pagesLoaded < now.pageCount) void loadPage(now);
  };

  return {
    groups,
    listing,
    chooseGroup,
    /** Loads the groups, unless they are shown already. Retailers have no team. */
    getUserGroups: async () => {
      if (latest.current || lead.userType === CommonConst.RET) return;
      const signal = beginGroups();
      const names = await fetchUserGroups(lead.userType);
      if (signal.aborted || !names?.length) return;
      setGroups(names);
      chooseGroup(names[0]);
    },
    /** For when the end of the list comes into view. */
    loadMore: () => loadMoreIf('ready'),
    /** For when the user scrolls at the end of the list. Nothing else repeats a failed page, or it would never stop. */
    retry: () => loadMoreIf('stalled'),
  };
}
