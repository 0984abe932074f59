import { realmVenue } from '../instances/venues';
import { rideNorth } from '../lands/northRoad';

rideNorth(realmVenue);
