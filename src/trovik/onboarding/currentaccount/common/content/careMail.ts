import {settings} from '@/settings';

export const careMail = `mailto:${settings.texts.customerCareEmail}`;
