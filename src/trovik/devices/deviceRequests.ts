// The requests of device management. Each returns the reply's `data`, an empty record if the reply has none, and
// nothing after a failure, of which the user has been told.
import {type Headers, jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {positionHeaders} from '@/trovik/core/phone/positionHolder';
import {basicAuthorization} from '@/trovik/core/requests/authorization';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {type Endpoint, fillIn, getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall, initiateOpenApiCall} from '@/trovik/core/requests/initiateAPICall';
import {getAPITechnicalError, requestOrTell} from '@/trovik/core/requests/parallelRequests';
import {listOf, type ServiceResponse} from '@/trovik/core/requests/replies';
import {fetchNativeHeaders, getJwtToken} from '@/trovik/core/session';
import type {
  DeviceInventory,
  DeviceListPage,
  DeviceListRequest,
  DeviceOrderDetails,
  DeviceSaveResult,
  DeviceSearchRequest,
  DeviceStatusRequest,
  DeviceValidationRequest,
  DeviceValidationResult,
  InventoryDetailsPage,
  InventoryDetailsRequest,
  OrderListPage,
  SuperboxScanRequest,
} from './deviceRecords';

interface RequestRules<Body, Data> {
  send?: typeof initiateAPICall;
  /**
   * Whether the user waits for the reply, as by default. Otherwise the call doesn't cover the screen, and is dropped
   * while another one is running.
   */
  userWaits?: (body: Body) => boolean;
  read?: (data: Data | undefined) => Data | undefined;
}

/** A call that waits for its turn among the app's calls. It is dropped only if the same call is waiting already. */
const deviceRequest =
  <Body extends object, Data extends object>(
    endpoint: Endpoint,
    {
      send = initiateAPICall,
      userWaits = () => true,
      read = data => data ?? ({} as Data),
    }: RequestRules<Body, Data> = {},
  ) =>
  (body: Body) =>
    callOrTell(
      {
        url: getApiUrl(endpoint),
        payload: body,
        whenIdle: userWaits(body) ? `${endpoint} ${JSON.stringify(body)}` : undefined,
        withoutLoader: !userWaits(body),
        read: ({data}: ServiceResponse<Data>) => read(data),
      },
      send,
    );

export const OrderListApiCall = deviceRequest<{pageSize: number; page: number}, OrderListPage>(
  'DEVICE_MANAGEMENT_ORDER_LIST',
  {userWaits: ({page}) => page === 1, read: data => ({...data, orderList: listOf(data?.orderList)})},
);

export const validateImeiApiCall = deviceRequest<DeviceValidationRequest, DeviceValidationResult>(
  'DEVICE_MANAGEMENT_VALIDATE_IMEI',
  {
    read(data) {
      // Without data there is nothing to confirm.
      if (!data) getAPITechnicalError();
      return data;
    },
  },
);

export const scanSuperBoxApiCall = deviceRequest<SuperboxScanRequest, DeviceSaveResult>(
  'DEVICE_MANAGEMENT_SCAN_SUPERBOX',
);

export const saveOrRejectDeviceApiCall = deviceRequest<DeviceStatusRequest, DeviceSaveResult>(
  'DEVICE_MANAGEMENT_SAVE_DEVICE',
  {send: initiateOpenApiCall},
);

/** A missing list isn't replaced by an empty one: the screen treats the two differently. */
const deviceList = <Body extends object>(endpoint: Endpoint) =>
  deviceRequest<Body, DeviceListPage>(endpoint, {
    read: data => ({...data, deviceImeiList: data?.deviceImeiList && listOf(data.deviceImeiList)}),
  });

export const newDevicesApiCall = deviceList<DeviceListRequest>('DEVICE_MANAGEMENT_NEW_DEVICES');
export const returnedDevicesApiCall = deviceList<DeviceListRequest>('DEVICE_MANAGEMENT_RETURNED_DEVICES');
export const devicesSearchFilterApiCall = deviceList<DeviceSearchRequest>(
  'DEVICE_MANAGEMENT_DEVICES_SEARCH_FILTER',
);

// The requests below don't wait for other calls, and set all of their headers themselves. The caller shows the loader.

const withToken = (...more: (Headers | undefined)[]) =>
  mergeHeaders(jsonHeaders, ...more, {'x-access-token': getJwtToken()});

/** Throws if the id is missing, so it must be called within `underLoader`. */
export const orderDetailsApiCall = (orderId: string | undefined) =>
  requestOrTell<DeviceOrderDetails>({
    url: fillIn(getApiUrl('DEVICE_MANAGEMENT_ORDER_DETAILS'), {orderId}),
    headers: async () =>
      withToken(fetchNativeHeaders(), positionHeaders(), {Authorization: await basicAuthorization()}),
  });

export const deviceInventoryApiCall = () =>
  requestOrTell<DeviceInventory>({
    url: getApiUrl('DEVICE_MANAGEMENT_MY_TEAM_DEVICES'),
    headers: () => withToken(),
  });

export const fetchInventoryDetailsApi = (body: InventoryDetailsRequest) =>
  requestOrTell<InventoryDetailsPage>({
    url: getApiUrl('DM_INVENTORY_DETAILS'),
    headers: () => withToken(fetchNativeHeaders(), positionHeaders()),
    payload: body,
  });
