import { offlineVenue } from '../instances/venues';
import { rideNorth } from './northRoad';

rideNorth(offlineVenue);
