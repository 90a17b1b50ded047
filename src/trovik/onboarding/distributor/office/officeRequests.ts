/*
 * Reads the office that the bank has stored for the current application, and saves the one
 * entered. Both ask `currentApplication()` when they are called, so the application must be set by
 * then.
 */
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {isAccepted, runRequest} from '@/trovik/onboarding/common/service/runRequest';
import {currentApplication, customerHeader} from '../application';
import type {Office} from './officeForm';

interface SavedOffice {
  distOfficeData?: Saved<Office> | null;
  /** Id of the document with the photos, and why the bank rejected it. */
  docId?: string | null;
  reason?: string | null;
}

/**
 * Hands on the whole outcome, because the caller must tell a stopped request from one answered
 * without an office.
 */
export const getShopDetails = (signal: AbortSignal) =>
  runRequest<SavedOffice>({
    endpoint: 'getDistributorShopDetails',
    id: currentApplication().appId,
    headers: customerHeader(),
    locates: true,
    signal,
  });

/**
 * Gives only whether the office was accepted; the caller moves on if it was.
 */
export const saveDistOfficeLocationDetails = (distOfficeData: Office) =>
  isAccepted({
    endpoint: 'saveDistOfficeDetails',
    body: {appId: currentApplication().appId, distOfficeData},
    encrypted: true,
    needsData: true,
  });
