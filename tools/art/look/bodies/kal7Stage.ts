// The stage of all bodies, where KAL7 is played.
import { installKal7Picture } from '../../../../src/render/kal7/kal7Picture';
import './stage';

installKal7Picture();
