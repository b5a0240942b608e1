import { behindTheClock } from './behindTheClock'
import { busIsFull } from './busIsFull'
import { chalkDoor } from './chalkDoor'
import { goLittleBoat } from './goLittleBoat/book'
import { helloMoon } from './helloMoon'
import { jumpPip } from './jumpPip/book'
import { lighthouseCat } from './lighthouseCat'
import { mountainWithEyes } from './mountainWithEyes'
import { myRedBall } from './myRedBall'
import { nightTrain } from './nightTrain'
import { oneLastLeaf } from './oneLastLeaf'
import type { Book } from './record'
import { secretCake } from './secretCake'
import { slowRace } from './slowRace'
import { starInMyBoot } from './starInMyBoot'
import { teddyOnTheLine } from './teddyOnTheLine'
import { tenDucks } from './tenDucks'
import { tukiHides } from './tukiHides/book'
import { whaleBelow } from './whaleBelow'
import { whoMovedTheSnowman } from './whoMovedTheSnowman/book'

/** All picture books, by the names of their files. Their order numbers them. */
export const books: Record<string, Book> = {
  jump_pip: jumpPip,
  tuki_hides: tukiHides,
  go_little_boat: goLittleBoat,
  who_moved_the_snowman: whoMovedTheSnowman,
  hello_moon: helloMoon,
  my_red_ball: myRedBall,
  teddy_on_the_line: teddyOnTheLine,
  ten_ducks: tenDucks,
  bus_is_full: busIsFull,
  slow_race: slowRace,
  secret_cake: secretCake,
  star_in_my_boot: starInMyBoot,
  one_last_leaf: oneLastLeaf,
  whale_below: whaleBelow,
  chalk_door: chalkDoor,
  lighthouse_cat: lighthouseCat,
  night_train: nightTrain,
  mountain_with_eyes: mountainWithEyes,
  behind_the_clock: behindTheClock,
}
