import type {RoleIcon} from '@/trovik/core/state/areas/home';
import {dispatch} from '@/trovik/core/state/store';

/** Stores the features for the home and those for the drawer, in the bank's order. */
export function filterNSortRoleIcons(icons: unknown): void {
  if (!Array.isArray(icons)) return;
  const shownAs = (widgetType: string) =>
    (icons as RoleIcon[])
      .filter(icon => icon?.widgetType === widgetType)
      .sort((one, other) => Number(one.displayOrder) - Number(other.displayOrder));
  dispatch.getDashboardRolesIcons(shownAs('QUICK_ICON'));
  dispatch.getHamburgerRolesIcons(shownAs('HAMBURGER'));
}
