import { rideNorth } from '../northRoad';
import { realmVenue } from '../venues';

rideNorth(realmVenue);
