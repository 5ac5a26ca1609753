import AppConfig from '@/config/AppConfig';
import { deviceDetails } from '../deviceDetails';
import DrawnMap from './DrawnMap';
import ServiceMap from './ServiceMap';

/** Android ends an app that opens a map without the service's key. */
const hasMaps = deviceDetails.system === 'ios' || AppConfig.googleMapApiKey;

export default hasMaps ? ServiceMap : DrawnMap;
